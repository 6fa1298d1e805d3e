import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { DetailHeader, NewModalSheet, SheetScrollView, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { SheetButton } from '../../SheetButton';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  title: string;
  height: `${number}%`;
  hasButton?: boolean;
  children: ReactNode;
}

export const ResultSheet = ({ sheet, title, height, hasButton = true, children }: Props) => {
  const close = () => sheet.current?.dismiss();
  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={[height]}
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
