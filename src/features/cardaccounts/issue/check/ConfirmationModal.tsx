import { StyleSheet, View } from 'react-native';
import { Button, GrayButton, TitledSheet, type SheetRef } from '@/components';
import { height } from '@/core/constants/device';
import { SPACE_AROUND } from '@/theme/sizes';
import { issueStyles } from '../styles';
import { Warning } from '../Warning';

interface Props {
  modalRef: SheetRef;
  onSubmit: () => unknown;
  onCancel: () => void;
}

/** On a small screen, half of its height would cut off the last line. */
const SNAP_POINTS = [Math.max(height / 2, 400)];

/** Warns that a new card cancels the deposit's old one. */
export const ConfirmationModal = ({ modalRef, onSubmit, onCancel }: Props) => (
  <TitledSheet
    ref={modalRef}
    snapPoints={SNAP_POINTS}
    title="درخواست صدور مجدد"
    footer={
      <View style={styles.buttons}>
        <Button final buttonLabel="تایید" onSubmit={onSubmit} wrapperStyle={issueStyles.fill} />
        <GrayButton label="انصراف" onPress={onCancel} style={issueStyles.fill} />
      </View>
    }
  >
    <Warning
      lines={[
        'در صورت تایید، کارت متصل به این سپرده ابطال می‌شود و کارت جدید صادر می‌گردد!',
        'این عملیات برگشت‌پذیر نیست.',
      ]}
    />
  </TitledSheet>
);

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: SPACE_AROUND.medium } });
