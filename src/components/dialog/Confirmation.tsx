import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { GrayButton } from '@/components/button/GrayButton';
import { CustomText } from '@/components/text/CustomText';
import { useLocked } from '@/core/hooks/useLocked';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { Modal } from './Modal';

interface Props {
  modalVisible?: boolean;
  description?: string;
  submitLabel?: string;
  cancelLabel?: string;
  /** If it returns a promise, further presses are ignored until that settles. */
  onPress?: () => unknown;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A second press within this time is taken for an accident. */
const REST_MS = 500;

/** Asks before something that can't be undone. The dialog stays open until the screen hides it. */
export const Confirmation = ({
  modalVisible = false,
  description = 'آیا از پاک کردن دستگاه مورد نظر اطمینان دارید؟',
  submitLabel = 'تایید',
  cancelLabel = 'انصراف',
  onPress,
  onClose,
  style,
}: Props) => {
  const confirm = useLocked(() =>
    Promise.all([onPress?.(), new Promise<void>((rested) => setTimeout(rested, REST_MS))]),
  );
  return (
    <Modal
      modalVisible={modalVisible}
      accessibilityLabel={description}
      blurEffect={false}
      content={
        <View style={[Common.cardContainer, styles.card, style]}>
          <CustomText textMessage={description} centred />
          <View style={styles.buttons}>
            <GrayButton final label={submitLabel} onPress={confirm} style={styles.button} />
            <Button buttonLabel={cancelLabel} onSubmit={onClose} wrapperStyle={styles.button} />
          </View>
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  card: { width: '80%', paddingTop: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium, boxShadow: 'none' },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.medium, marginTop: SPACE_AROUND.medium },
  button: { flex: 1 },
});
