/*
 * Shows where the money comes from, where it goes and how much it is, as the last stop before a
 * deposit, withdrawal or transfer is sent. The useMove hook opens this sheet after its checks have
 * passed. The sheet reads the same form as the one before it, and its main button calls onSubmit,
 * which builds and sends the order.
 */
import { StyleSheet, View } from 'react-native';
import {
  ButtonSheet,
  CustomImage,
  CustomText,
  DashDivider,
  FormContainer,
  GrayButton,
  MoneyUnit,
  Svg,
} from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { amountColors } from '../wallet/RialWalletBalance';
import type { Move } from './useMove';

const FROM_WALLET = ' از کیف پول (مبدأ)  ';
const TO_WALLET = 'به کیف پول (مقصد) ';

/**
 * Builds the summaries for the three kinds and picks one by actionTitles.key, so that key must be
 * 'deposit', 'withdraw' or 'transfer'. For a transfer the source is the wallet's own id and the
 * destination is form.receiverID.
 */
function summaryOf({ actionTitles, wallet, form }: Move) {
  const { walletID, accountNumber } = wallet;
  // Undefined when no deposit was chosen, as a merchant's withdrawal allows; the destination then
  // shows the account number stored with the wallet.
  const deposit = form.selectedDeposit?.accountNumber;
  return {
    deposit: {
      title: 'واریز ریال دیجیتال',
      source: { label: ' از سپرده (مبدأ)  ', value: deposit },
      destination: { label: TO_WALLET, value: walletID },
    },
    withdraw: {
      title: 'برداشت ریال دیجیتال',
      source: { label: FROM_WALLET, value: walletID },
      destination: { label: 'به سپرده (مقصد) ', value: deposit ?? accountNumber },
    },
    transfer: {
      title: 'انتقال ریال',
      source: { label: FROM_WALLET, value: walletID },
      destination: { label: TO_WALLET, value: form.receiverID },
    },
  }[actionTitles.key];
}

/**
 * Labels carry stray spaces, hence the trim. An empty string, null or undefined value is shown as
 * unknown instead of leaving a gap.
 */
const End = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={styles.end}>
    <CustomText {...SmallPrint} textMessage={label.trim()} style={styles.label} />
    <View style={styles.number}>
      <Svg name="ProfileFill" size={24} fill={Colors.shadow} />
      <CustomText textMessage={value || 'نامشخص'} fontFamily={IranSans.medium} />
    </View>
  </View>
);

/**
 * The component renders before its sheet is opened, so an amount still empty is shown as 0. The
 * cancel button dismisses this sheet alone: the form's sheet and its values stay as they were, and
 * the customer can correct them and proceed again.
 */
export const RialConfirmationModal = ({ move }: { move: Move }) => {
  const { confirmationSheet: sheet, actionTitles, form, wallet, onSubmit } = move;
  const { title, source, destination } = summaryOf(move);
  return (
    <ButtonSheet
      sheet={sheet}
      title={title}
      height={660}
      backgroundColor={Colors.background}
      final
      buttonLabel={actionTitles.submitTitle}
      onButtonPress={onSubmit}
      secondButton={<GrayButton label="انصراف" onPress={() => sheet.current?.dismiss()} style={styles.cancel} />}
      stays
    >
      <View style={styles.amount}>
        <CustomImage source={Images.rialTransfer} width={93} height={73} />
        <MoneyUnit money={form.amount || 0} moneyFontSize={FontSize.xLarge} {...amountColors(wallet.state)} />
      </View>
      <FormContainer style={styles.card}>
        <End {...source} />
        <DashDivider />
        <End {...destination} />
      </FormContainer>
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  amount: { alignItems: 'center', gap: SPACE_AROUND.xSmall, paddingVertical: SPACE_AROUND.medium },
  card: { gap: SPACE_AROUND.medium },
  // On a narrow screen the number moves below its label, so that it is never cut off.
  end: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  label: { minWidth: 115 },
  number: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  cancel: { flex: 1, minWidth: 80, height: 'auto' },
});
