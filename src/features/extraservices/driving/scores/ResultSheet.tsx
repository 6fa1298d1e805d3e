import type { ReactNode, RefObject } from 'react';
import { Button, TitledSheet, type SheetHandle } from '@/components';
import { haste } from '@/core/haste';
import { Colors } from '@/theme/colors';

/** A fixed height: with a percentage of the screen, the button would cover the result on a short screen. */
const HEIGHT = 400;

interface Props {
  sheet: RefObject<SheetHandle | null>;
  title: string;
  hasButton?: boolean;
  children: ReactNode;
}

export const ResultSheet = ({ sheet, title, hasButton = true, children }: Props) => {
  // The second tap on the button that paid mustn't take the answer away.
  const close = () => void (haste.isHasty() || sheet.current?.dismiss());
  return (
    <TitledSheet
      ref={sheet}
      title={title}
      snapPoints={[HEIGHT]}
      enablePanDownToClose={false}
      backgroundColor={Colors.background}
      footer={hasButton && <Button buttonLabel="بستن" onSubmit={close} />}
    >
      {children}
    </TitledSheet>
  );
};
