/*
 * Shows the wallet id read from a QR code and asks the customer to accept or refuse it. The
 * component keeps no state: the id comes from the transfer's form, and both buttons hand the
 * decision back to the caller. Pressing the id copies it.
 */
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, FormContainer, Press, Svg } from '@/components';
import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /**
   * Read from the form, so it has already passed the check for 14 digits when the dialog opens.
   */
  receiverID: string;
  /** Puts the scanned id into the transfer's form. It sends nothing. */
  onConfirm: () => void;
  /**
   * Refuses the scanned id; the caller then empties the receiver and shows the form again.
   */
  onCloseModal: () => void;
}

export const ConfirmQrCode = ({ receiverID, onConfirm, onCloseModal }: Props) => (
  <FormContainer style={styles.card}>
    <View>
      <Press onPress={() => copyToClipBoardWithRawValue(receiverID, 'شناسه کیف پول کپی شد.')} style={styles.id}>
        <CustomText
          textMessage={receiverID}
          fontFamily={IranSans.demiBold}
          fontSize={FontSize.xxLarge}
          customFontSizeRatio={1}
        />
        <Svg name="Copy" size={24} color={Colors.lightDark} />
      </Press>
      <CustomText textMessage="آدرس کیف پول" color={Colors.primary} centred />
    </View>
    <CustomText textMessage="اسکن بارکد با موفقیت انجام شد." fontSize={FontSize.large} centred />
    <CustomText textMessage="در صورت تایید، مبلغ مورد نظر از کیف پول شما به کیف پول مقصد منتقل می‌شود." thin />
    <View style={styles.buttons}>
      <Button buttonLabel="تایید و انتقال" onSubmit={onConfirm} wrapperStyle={styles.confirm} />
      <Button type="SECONDARY" buttonLabel="بستن" onSubmit={onCloseModal} wrapperStyle={styles.close} />
    </View>
  </FormContainer>
);

/**
 * In a parent 320 wide, 80% would be 256, so the minimum of 288 applies; from 360 upwards the
 * percentage decides. The buttons share their row 3 to 2.
 */
const styles = StyleSheet.create({
  card: { width: '80%', minWidth: 288, gap: SPACE_AROUND.medium },
  id: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.xSmall },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.small },
  confirm: { flex: 3 },
  close: { flex: 2, height: 'auto' },
});
