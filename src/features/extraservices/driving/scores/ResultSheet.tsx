import type { ReactNode, RefObject } from 'react';
import { Button, TitledSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';

/** A fixed height: with a percentage of the screen, the button would cover the result on a short screen. */
const HEIGHT = 400;

interface Props {
  sheet: RefObject<SheetHandle | null>;
  title: string;
  hasButton?: boolean;
  children: ReactNode;
}

export const ResultSheet = ({ sheet, title, hasButton = true, children }: Props) => (
  <TitledSheet
    ref={sheet}
    title={title}
    snapPoints={[HEIGHT]}
    enablePanDownToClose={false}
    backgroundColor={Colors.background}
    footer={hasButton && <Button final buttonLabel="بستن" onSubmit={() => sheet.current?.dismiss()} />}
  >
    {children}
  </TitledSheet>
);
