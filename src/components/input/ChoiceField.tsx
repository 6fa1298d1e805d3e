import { useRef, type ComponentProps, type ReactNode } from 'react';
import { TitledSheet } from '@/components/sheet/TitledSheet';
import type { SheetHandle } from '@/components/sheet/types';
import { keyboard } from '@/platform/keyboard';
import { CommonInput } from './CommonInput';

interface Props<Choice> extends Omit<
  ComponentProps<typeof CommonInput>,
  'children' | 'pressable' | 'onPress' | 'onChangeText'
> {
  label: string;
  sheetTitle?: string;
  sheetSubtitle?: string;
  snapPoints?: ComponentProps<typeof TitledSheet>['snapPoints'];
  onOpen?: () => void;
  onChoose: (choice: Choice) => void;
  /** What the sheet offers. */
  children: (choose: (choice: Choice) => void) => ReactNode;
}

/** A field whose value is chosen in a sheet. */
export const ChoiceField = <Choice,>({
  sheetTitle,
  sheetSubtitle,
  snapPoints = ['70%'],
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
      <TitledSheet ref={sheet} title={sheetTitle ?? field.label} subtitle={sheetSubtitle} snapPoints={snapPoints}>
        {children(choose)}
      </TitledSheet>
    </>
  );
};
