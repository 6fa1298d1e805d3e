/*
 * Shows an input that opens a sheet instead of taking text. The caller draws the choices with a
 * function that receives `choose`; calling it reports the choice and closes the sheet. The chosen
 * value isn't kept here, so the caller has to pass it back in.
 */
import { useRef, type ComponentProps, type ReactNode } from 'react';
import { CommonInput, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { keyboard } from '@/platform/keyboard';
import { Common } from '@/theme/common';

interface Props<Choice> extends Omit<ComponentProps<typeof CommonInput>, 'children'> {
  label: string;
  snapPoints: readonly string[];
  onChoose: (choice: Choice) => void;
  /** What the sheet offers. */
  children: (choose: (choice: Choice) => void) => ReactNode;
}

/** A field whose value is chosen in a sheet. */
export const ChoiceField = <Choice,>({ snapPoints, onChoose, children, ...field }: Props<Choice>) => {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();
  // Another field may still have the focus, and its keyboard would take the sheet's room.
  const open = () => {
    keyboard.dismiss();
    sheet.current?.present();
  };
  const choose = (choice: Choice) => {
    onChoose(choice);
    close();
  };

  // onPress follows the spread, so the caller's props can't replace it.
  return (
    <>
      <CommonInput {...field} pressable onPress={open} />
      <NewModalSheet
        ref={sheet}
        snapPoints={snapPoints}
        index={0}
        indicator={false}
        scrollable
        contentContainerStyle={Common.contentContainer}
        headerComponent={<DetailHeader title={field.label} onClose={close} />}
      >
        {children(choose)}
      </NewModalSheet>
    </>
  );
};
