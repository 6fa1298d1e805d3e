/*
 * Lets the customer pick a signature and sends it to the bank as the one signer for the deposit in
 * `params.accountNumber`. `useSignatures` is called here and not in the strip, so that the strip
 * that marks a choice and the button that sends it share one state. Choosing alone sends nothing;
 * the request waits for the button.
 */
import { StyleSheet } from 'react-native';
import { FormContainer, GeneralInfoBox, PaymentLayout } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositsApi } from '../api';
import { SignatureStrip } from './SignatureStrip';
import { askForSignature, useSignatures } from './useSignatures';

const EXPLANATION =
  'از این قسمت می‌توانید امضاهای خود را تعریف نمایید نکته : یک امضا را به عنوان امضای پیش فرض خود انتخاب  نمایید در این بخش امکان تعریف امضای کاربر وجود دارد نکته : امکان تعریف امضاهای مختلف وجود دارد ولی می‌بایستی یک امضا را به عنوان امضای پیش فرض خودانتخاب کنید.';

/** Grants the right to withdraw from a deposit, by making one of the customer's signatures its signer. */
export const WithDraw = ({ route: { params }, navigation }: ScreenProps<'signature'>) => {
  const signatures = useSignatures();

  const [withDraw, isGranting] = useLockedRequest(async () => {
    const { signSerial } = signatures;
    // Undefined if there is no stored signature to fall back on and none was chosen. Compared with
    // `undefined` and not by truthiness, so a serial of 0 would still be sent.
    if (signSerial === undefined) return askForSignature();
    await DepositsApi.accountConditionControllerUpdate({ account: params.accountNumber, signers: [{ signSerial }] });
    showToast('حق برداشت', 'حق برداشت بر روی س\u200dپرده اعمال شد', 'info');
    // The customer may have left while the request ran, and must not be pulled away from another
    // page. The toast above appears either way, but a failed request reaches neither line.
    if (navigation.isFocused()) navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.cardAndDeposit });
  });

  return (
    <PaymentLayout
      title="انتخاب امضا"
      hasBack
      button
      final
      buttonLabel="ادامه"
      onPress={withDraw}
      loading={signatures.loading}
      isLoading={isGranting}
    >
      <GeneralInfoBox message={EXPLANATION} infoColor={Colors.gold} fontSize={FontSize.xSmall} style={styles.info} />
      <FormContainer>
        <SignatureStrip signatures={signatures} />
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  info: { marginTop: SPACE_AROUND.large },
});
