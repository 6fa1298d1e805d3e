import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  CustomText,
  DepositSheet,
  Details,
  EditButton,
  ErrorWidgetContainer,
  FormContainer,
  IsAllowed,
  Loading,
  TitledSheet,
  useSources,
  type SheetHandle,
  type SheetRef,
} from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Deposit } from '@/core/types/deposit';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { Loan } from '../loanTypes';
import { amountToPay, detailsOf, isSettled, paymentOf, SETTLEMENT_TYPE } from './loan';
import { MoreOptions } from './MoreOptions';
import { RequestLoanSettlement } from './RequestLoanSettlement';

interface Props {
  sheet: SheetRef;
  title: string | undefined;
  /** Undefined while the loans are loaded again, and if that has failed. */
  loan: Loan | undefined;
  loading: boolean;
  reload: () => void;
  onSettle: (loan: Loan) => void;
}

/** The sheet with a loan's details, and the two sheets that it opens. */
export const FacilityDetail = ({ sheet, title, loan, loading, reload, onSettle }: Props) => {
  const sources = useSources();
  const [sourceSheet, setSourceSheet] = useState<SheetHandle>();
  const options = useRef<SheetHandle>(null);
  const settlementType = loan?.loanDetail?.settlementType;

  const leaveFor = (next: (loan: Loan) => void) => {
    options.current?.dismiss();
    sheet.current?.dismiss();
    if (loan) next(loan);
  };
  const pay = (deposit: Deposit) =>
    leaveFor((chosen) => navigate(ROUTE_NAMES.paymentFinalCheck, paymentOf(chosen, deposit)));

  const amount = loan && amountToPay(loan);
  const footer = loan && !isSettled(loan) && (
    <>
      {!amount && (
        <CustomText
          textMessage={amount === 0 ? 'قسطی برای پرداخت وجود ندارد.' : 'بانک مبلغ قسط را اعلام نکرده است.'}
          fontSize={FontSize.xSmall}
          textStyle={styles.reason}
        />
      )}
      <View style={styles.buttons}>
        <Button
          buttonLabel="پرداخت قسط"
          disabled={!amount}
          onSubmit={() => sourceSheet?.present()}
          wrapperStyle={styles.pay}
        />
        <IsAllowed mustHave={[PERMISSION_KEYS.GET_LOAN_CONTRACTS, PERMISSION_KEYS.PAYOFF_LOAN]} some>
          <EditButton isButton onPress={() => options.current?.present()} style={styles.more} />
        </IsAllowed>
      </View>
    </>
  );

  return (
    <>
      <TitledSheet
        ref={sheet}
        title={title}
        subtitle={loan?.loanDetail?.loanSubtypeDesc}
        snapPoints={['100%']}
        footer={footer}
      >
        {!loan && (loading ? <Loading /> : <ErrorWidgetContainer missing="جزئیات تسهیلات" getData={reload} />)}
        {loan && (
          <>
            <IsAllowed mustHave={PERMISSION_KEYS.REQUEST_LOAN_SETTLEMENT}>
              <RequestLoanSettlement settlementType={settlementType} loanSettlementRequest={() => onSettle(loan)} />
            </IsAllowed>
            <FormContainer>
              <Details details={detailsOf(loan)} titleFlex={4} />
            </FormContainer>
          </>
        )}
      </TitledSheet>
      <DepositSheet
        title="انتخاب سپرده"
        subtitle="سپرده‌ی پرداخت تسهیلات را از لیست زیر انتخاب کنید."
        sources={sources}
        onPick={pay}
        getRef={setSourceSheet}
      />
      <MoreOptions
        sheet={options}
        canSettle={settlementType === SETTLEMENT_TYPE.READY_FOR_SETTLEMENT}
        onContracts={() => leaveFor(({ loanId }) => navigate(ROUTE_NAMES.contracts, { loanId }))}
        onSettle={() => leaveFor(onSettle)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  reason: { marginBottom: SPACE_AROUND.small, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  pay: { flex: 1 },
  more: {
    width: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
  },
});
