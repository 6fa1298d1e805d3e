import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { DetailHeader, NewModalSheet, SheetScrollView, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { SheetButton } from '../../SheetButton';

/** Not a share of the screen: on a short one that would hide the result behind the button. */
const HEIGHT = 400;

interface Props {
  sheet: RefObject<SheetHandle | null>;
  title: string;
  hasButton?: boolean;
  children: ReactNode;
}

export const ResultSheet = ({ sheet, title, hasButton = true, children }: Props) => {
  const close = () => sheet.current?.dismiss();
  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={[HEIGHT]}
      indicator={false}
      enablePanDownToClose={false}
      style={styles.sheet}
      headerComponent={<DetailHeader title={title} onClose={close} />}
    >
      <SheetScrollView contentContainerStyle={styles.content}>{children}</SheetScrollView>
      {hasButton && <SheetButton buttonLabel="بستن" onSubmit={close} />}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.background },
  content: { padding: SPACE_AROUND.medium },
});
