/*
 * Joins a pressable field to a sheet of choices. A press opens the sheet, `children` draws the
 * choices there, and the function it receives reports the choice and closes the sheet. The choice
 * isn't kept here: the caller stores it in `onChoose` and passes its text back as `value`.
 */
import { useRef, type ComponentProps, type ReactNode } from 'react';
import { TitledSheet } from '@/components/sheet/TitledSheet';
import type { SheetHandle } from '@/components/sheet/types';
import { keyboard } from '@/platform/keyboard';
import { CommonInput } from './CommonInput';

/**
 * `onChangeText` is left out, so a clear button works only if `clear` is given too: its default
 * would call the absent handler.
 */
interface Props<Choice>
  extends
    Omit<ComponentProps<typeof CommonInput>, 'children' | 'pressable' | 'onPress' | 'onChangeText'>,
    Pick<ComponentProps<typeof TitledSheet>, 'snapPoints' | 'indicator' | 'pressBehavior'> {
  /**
   * Required, because it is also the sheet's title when `sheetTitle` is absent.
   */
  label: string;
  sheetTitle?: string;
  sheetSubtitle?: string;
  onOpen?: () => void;
  onChoose: (choice: Choice) => void;
  /** Renders the choices in the sheet. */
  children: (choose: (choice: Choice) => void) => ReactNode;
}

/** A field whose value is chosen in a sheet. */
export const ChoiceField = <Choice,>({
  sheetTitle,
  sheetSubtitle,
  snapPoints = ['70%'],
  indicator = false,
  pressBehavior,
  onOpen,
  onChoose,
  children,
  ...field
}: Props<Choice>) => {
  const sheet = useRef<SheetHandle>(null);
  const open = () => {
    onOpen?.();
    keyboard.dismiss();
    sheet.current?.present();
  };
  const choose = (choice: Choice) => {
    onChoose(choice);
    sheet.current?.dismiss();
  };
  return (
    <>
      <CommonInput {...field} pressable onPress={open} />
      <TitledSheet
        ref={sheet}
        title={sheetTitle ?? field.label}
        subtitle={sheetSubtitle}
        {...{ snapPoints, indicator, pressBehavior }}
      >
        {children(choose)}
      </TitledSheet>
    </>
  );
};
