import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  CommonInput,
  DepositPicker,
  FormContainer,
  FormLayout,
  TourGuideAuxiliaryStep,
  useIsInFront,
} from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Deposit } from '@/core/types/deposit';
import { miladitoShamsi } from '@/core/util/dates';
import { thirdPartyLoanPayload } from '@/features/payments';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { BpmsApi } from '../api';
import type { LoanNumberRule } from './loanNumber';

interface Props {
  title: string;
  label: string;
  description: string;
  rule: LoanNumberRule;
  tour: { loan: string; accountNumber: string };
  /** Renders the list below the form. An item that is pressed there passes its number to `fill`. */
  renderSaved?: (fill: (number: string) => void) => ReactNode;
}

/** Asks the bank for the current instalment of anybody's loan, and opens the final check with it. */
export const LoanInquiryForm = ({ title, label, description, rule, tour, renderSaved }: Props) => {
  const isInFront = useIsInFront();
  const [loan, setLoan] = useState('');
  const [deposit, setDeposit] = useState<Deposit>();
  const [wasSubmitted, setSubmitted] = useState(false);
  const verdict = rule.validator.validate({ loan, source: deposit?.accountNumber });
  const validation = wasSubmitted ? verdict : rule.validator.valid();

  // An answer is ignored if the form has been edited since the request.
  const version = useRef(0);
  useEffect(
    () => () => {
      version.current += 1;
    },
    [loan, deposit],
  );

  const [inquire, isInquiring] = useLockedRequest(async () => {
    keyboard.dismiss();
    setSubmitted(true);
    if (!verdict.isValid || !deposit) return;
    const [asked, loanId] = [version.current, rule.loanIdIn(loan)];
    const { data } = await BpmsApi.thirdPartyDetailLoan({ loanId });
    // Another page may be open by now, or the sheet in which the customer chooses another deposit.
    if (asked !== version.current || !isInFront()) return;
    const amount = data?.currentInstallmentAmount;
    // The bank decides how much an instalment is, so without an amount the payment isn't offered.
    if (!data || amount === undefined || amount === null)
      return showToast('استعلام انجام نشد', 'بانک مبلغ قسط را اعلام نکرد. لطفا دوباره تلاش کنید.');
    navigate(
      ROUTE_NAMES.paymentFinalCheck,
      thirdPartyLoanPayload({
        deposit,
        loanId,
        amount,
        payableAmount: data.payableAmount,
        borrower: data.customerName,
        dueDate: miladitoShamsi(data.currentMaturityDateTimeStamp, 'jYYYY/jM/jD'),
      }),
    );
  });

  return (
    <FormLayout title={title} buttonLabel="ادامه" loading={isInquiring} onPress={inquire}>
      <FormContainer style={Common.spaced}>
        <TourGuideAuxiliaryStep elementName={tour.loan}>
          <CommonInput
            label={label}
            description={description}
            icon="LoanDark"
            iconColor={Colors.primary}
            keyboardType="numeric"
            maxLength={rule.maxLength}
            value={loan}
            onChangeText={(text) => setLoan(rule.typed(text, loan))}
            hasClose
            validation={validation.loan}
          />
        </TourGuideAuxiliaryStep>
        <TourGuideAuxiliaryStep elementName={tour.accountNumber}>
          <DepositPicker
            label="سپرده پرداخت"
            icon="SelectDeposit"
            isRequiered={false}
            sheetSubtitle="سپرده‌ی پرداخت تسهیلات را از لیست زیر انتخاب کنید."
            deposit={deposit}
            onChange={setDeposit}
            validation={validation.source}
          />
        </TourGuideAuxiliaryStep>
      </FormContainer>
      {renderSaved?.(setLoan)}
    </FormLayout>
  );
};
