import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TourGuideAuxiliary, TransferLayout, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { goHome } from '@/core/navigation/goHome';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { mayBeDone } from '@/core/util/permissions';
import { useCardSecrets } from '@/features/cardaccounts';
import { keyboard } from '@/platform/keyboard';
import { SPACE_AROUND } from '@/theme/sizes';
import { numberToDebit } from '../account';
import { Ends } from '../parts/Ends';
import { SelectedAmount } from '../parts/SelectedAmount';
import type { FinalCheckParams } from '../types';
import { ActionsForAutoTransfer } from './ActionsForAutoTransfer';
import { CardTransfer } from './CardTransfer';
import { cardTransferValidator } from './cardTransferValidator';
import { DepositTransfer } from './DepositTransfer';
import { ReasonWaring } from './ReasonWaring';
import { accountOrder, canBeAutomatic, cardOrder, isCardToCard, isIban, type Remarks } from './rules';
import { useTerms } from './useTerms';

/** If the open screen gets another transfer, the `key` clears everything that was typed for the last one. */
export const FinalCheckScreen = ({ route: { params } }: ScreenProps<'finalCheck'>) => (
  <FinalCheck key={[numberToDebit(params.source), params.destination.number, params.amount].join()} params={params} />
);

function FinalCheck({ params }: { params: FinalCheckParams }) {
  const { amount, source, destination } = params;
  const isByCard = isCardToCard(params);
  const terms = useTerms(params);
  const mayAutomate = useAppSelector(({ user }) =>
    mayBeDone(PERMISSION_KEYS.CREATE_AUTOMATIC_TRANSFER, user.permissions),
  );

  const secrets = useCardSecrets(cardTransferValidator, {
    month: source.info.expireMonth ?? source.expireMonth,
    year: source.info.expireYear ?? source.expireYear,
  });
  const [remarks, setRemarks] = useState<Remarks>({ reason: null, description: '', saveContact: true });
  const [payId, setPayId] = useState('');
  const [checks, setChecks] = useState(0);
  const lacksReason = terms.needsReason && !remarks.reason;
  const offerSheet = useRef<SheetHandle>(null);
  const warningSheet = useRef<SheetHandle>(null);

  const checkValidation = () => {
    setChecks(checks + 1);
    return isByCard ? !!secrets.check() : !lacksReason;
  };

  const transfer = () => {
    const order = isByCard ? cardOrder(params, remarks, secrets.proof) : accountOrder(params, remarks, payId);
    if (!order) return showToast('خطا', 'امکان واریز به این مقصد وجود ندارد.');
    return sendMoney(order, {
      opens: ROUTE_NAMES.receipt,
      onAnswered: (transferDetails, replaceForm) =>
        replaceForm(ROUTE_NAMES.receipt, { ...params, status: 'SUCCESSFUL', transferDetails, isTavoro: true }),
      onUnknown: goHome,
    });
  };

  const onSubmitButton = () => {
    keyboard.dismiss();
    return remarks.reason?.warning ? warningSheet.current?.present() : transfer();
  };

  const onMorePress = () => {
    keyboard.dismiss();
    offerSheet.current?.present();
  };

  const form = { params, remarks, onChange: setRemarks };
  return (
    <TransferLayout
      header
      headerContent={false}
      headerTitle="بررسی و تأیید نهایی"
      hasBack
      hasCancel
      hasButton
      final
      buttonLabel="تأیید نهایی و انتقال"
      checkValidation={checkValidation}
      onPress={onSubmitButton}
      share={mayAutomate && canBeAutomatic(params)}
      onShare={onMorePress}
    >
      <TourGuideAuxiliary />
      <View style={styles.page}>
        <Ends
          source={source}
          destination={isIban(destination) ? { ...destination, contactType: CONTACT_TYPE.iban } : destination}
        >
          <SelectedAmount amount={amount} fee={terms.fee} />
        </Ends>
        {isByCard ? (
          <CardTransfer {...form} secrets={secrets} checks={checks} reasons={terms.reasons} />
        ) : (
          <DepositTransfer
            {...form}
            {...terms}
            payId={payId}
            onPayIdChange={setPayId}
            showsReasonError={checks > 0 && lacksReason}
          />
        )}
      </View>
      <ActionsForAutoTransfer sheet={offerSheet} params={params} reason={remarks.reason} />
      <ReasonWaring sheet={warningSheet} warning={remarks.reason?.warning} onSubmit={transfer} />
    </TransferLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
});
