import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { TourGuideAuxiliary, TransferLayout, useCardSecrets, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { mayBeDone } from '@/core/util/permissions';
import { SPACE_AROUND } from '@/theme/sizes';
import { numberToDebit } from '../account';
import { Ends } from '../parts/Ends';
import { SelectedAmount } from '../parts/SelectedAmount';
import type { FinalCheckParams } from '../types';
import { ActionsForAutoTransfer } from './ActionsForAutoTransfer';
import { CardTransfer } from './CardTransfer';
import { DepositTransfer } from './DepositTransfer';
import { ReasonWaring } from './ReasonWaring';
import { accountOrder, canBeAutomatic, cardOrder, isCardToCard, isIban, type Remarks } from './rules';
import { useTerms } from './useTerms';

/** If the open screen is handed another transfer, nothing that was typed for the last one stays. */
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

  const secrets = useCardSecrets({
    expireMonth: source.info.expireMonth ?? source.expireMonth,
    expireYear: source.info.expireYear ?? source.expireYear,
  });
  const [remarks, setRemarks] = useState<Remarks>({ reason: null, description: '', saveContact: true });
  const [payId, setPayId] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const lacksReason = terms.needsReason && !remarks.reason;
  const offerSheet = useRef<SheetHandle>(null);
  const warningSheet = useRef<SheetHandle>(null);

  const checkValidation = () => {
    setIsChecked(true);
    return isByCard ? secrets.check() : !lacksReason;
  };

  const transfer = () => {
    const order = isByCard ? cardOrder(params, remarks, secrets) : accountOrder(params, remarks, payId);
    if (!order) return showToast('خطا', 'امکان واریز به این مقصد وجود ندارد.');
    return sendMoney(order, {
      onAnswered: (transferDetails, replaceForm) =>
        replaceForm(ROUTE_NAMES.receipt, { ...params, status: 'SUCCESSFUL', transferDetails, isTavoro: true }),
    });
  };

  const onSubmitButton = () => {
    Keyboard.dismiss();
    return remarks.reason?.warning ? warningSheet.current?.present() : transfer();
  };

  const onMorePress = () => {
    Keyboard.dismiss();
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
          <SelectedAmount amount={amount} />
        </Ends>
        {isByCard ? (
          <CardTransfer {...form} secrets={secrets} reasons={terms.reasons} />
        ) : (
          <DepositTransfer
            {...form}
            {...terms}
            payId={payId}
            onPayIdChange={setPayId}
            showsReasonError={isChecked && lacksReason}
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
