/*
 * Collects and sends an order to buy or redeem units of a fund, in one sheet for both kinds. The
 * fields feed a form state, both validations are worked out from it at each render, and send uses
 * the one that fits the kind. Once the order is answered, or its outcome stays unknown while the
 * sheet is open, the sheet closes and onOrdered takes the customer on.
 */
import { useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Button, ConsentCommitment, DepositPicker, TitledSheet, useSources, type SheetHandle } from '@/components';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Deposit } from '@/core/types/deposit';
import { keyboard } from '@/platform/keyboard';
import { InvestmentApi, type Fund } from './api';
import { PurchaseAmount, RevokeFields } from './OrderFields';
import { checkValidationIssue, checkValidationRevoke, type OrderKind } from './orderRules';
import type { FundState } from './useFund';

const TEXTS = {
  issue: { title: 'درخواست صدور', done: 'درخواست صدور با موفقیت انجام شد.' },
  revoke: { title: 'درخواست ابطال', done: 'درخواست ابطال با موفقیت انجام شد.' },
};

const HOW_TO_CHECK =
  'لطفا قبل از تکرار، در «درخواست‌ها»ی صندوق سرمایه‌گذاری بررسی کنید که درخواست شما ثبت شده است یا نه.';

/**
 * Serves both as the first state and as the one restored on dismissal, so a field added here is
 * also reset. It has room for both kinds; the field of the other kind just stays empty.
 */
const BLANK = { amount: '', fundUnit: '', hasAgreed: false, wasSubmitted: false };

interface Props extends Pick<FundState, 'licences'> {
  sheet: RefObject<SheetHandle | null>;
  kind: OrderKind;
  fund: Fund;
  purchaseNav: number | null | undefined;
  onOrdered: () => void;
}

/** The sheet in which units are bought or redeemed. When it opens again, only the chosen deposit is kept. */
export const InvestmentActions = ({ sheet, kind, fund, purchaseNav, licences, onOrdered }: Props) => {
  const sources = useSources();
  // Kept apart from the form, because resetting the form on dismissal must not clear it.
  const [deposit, setDeposit] = useState<Deposit>();
  const [{ amount, fundUnit, hasAgreed, wasSubmitted }, setForm] = useState(BLANK);
  // Merges into the latest state rather than into the one of this render, so that two changes made
  // before the next render don't overwrite each other.
  const change = (fields: Partial<typeof BLANK>) => setForm((before) => ({ ...before, ...fields }));

  const { dsCode } = fund;
  const isIssue = kind === 'issue';
  const licence = licences.data?.[0];
  // Units can't be redeemed without a licence. The button and the consent are then left out, and
  // RevokeFields shows in their place why, or that the licences are still loading or have failed.
  const canOrder = isIssue || !!licence;
  const issue = checkValidationIssue({ amount, source: deposit?.accountNumber, purchaseNav });
  const revoke = checkValidationRevoke({ fundUnit, issuedFundUnit: licence?.fundUnit });

  const send = async () => {
    keyboard.dismiss();
    // Set before the check, since the fields show their errors only after a first attempt. From
    // then on the errors follow each keystroke until the form is reset.
    change({ wasSubmitted: true });
    // Reads the validation of the current render. That is enough, because the change above touches
    // only wasSubmitted, which neither validation uses.
    if (!(isIssue ? issue : revoke).isValid) return;
    // Amount and fundUnit go out as the texts that were typed. An absent account becomes null, and
    // so does a licence number that is absent or empty.
    const order = isIssue
      ? InvestmentApi.investmentsIssue({ account: deposit?.accountNumber ?? null, amount, dsCode })
      : InvestmentApi.investmentsRevoke({ dsCode, fundUnit, licenseNumber: licence?.licenseNumber || null });
    // Shared by both outcomes. The sheet is dismissed first, so that it doesn't stay open over the
    // screen that onOrdered opens.
    const leave = () => {
      sheet.current?.dismiss();
      onOrdered();
    };
    await sendMoney(order, {
      howToCheck: HOW_TO_CHECK,
      onAnswered: () => {
        showToast('موفقیت آمیز', TEXTS[kind].done, 'info');
        leave();
      },
      // The fund's requests show whether the order was made. After a long absence the sheet has already closed.
      onUnknown: () => {
        if (sheet.current?.isOpen()) leave();
      },
    });
  };

  return (
    <TitledSheet
      ref={sheet}
      title={TEXTS[kind].title}
      snapPoints={['80%']}
      footer={canOrder && <Button final buttonLabel={TEXTS[kind].title} disabled={!hasAgreed} onSubmit={send} />}
      onDismiss={() => setForm(BLANK)}
    >
      {isIssue ? (
        <>
          <DepositPicker
            label="سپرده پرداخت"
            description="از این بخش می‌توانید سپرده‌ی مورد نظر بابت برداشت وجه جهت خرید را انتخاب نمایید."
            isRequiered={false}
            sources={sources}
            deposit={deposit}
            onChange={setDeposit}
            validation={wasSubmitted ? issue.source : undefined}
          />
          <PurchaseAmount
            value={amount}
            onChange={(digits) => change({ amount: digits })}
            validation={wasSubmitted ? issue.amount : undefined}
          />
        </>
      ) : (
        <RevokeFields
          licences={licences}
          value={fundUnit}
          onChange={(digits) => change({ fundUnit: digits })}
          validation={wasSubmitted ? revoke.fundUnit : undefined}
        />
      )}
      {canOrder && (
        <ConsentCommitment
          urls={fund}
          selected={hasAgreed}
          showToggleButton={({ selected }) => change({ hasAgreed: selected })}
          style={styles.consent}
        />
      )}
    </TitledSheet>
  );
};

/**
 * The automatic margin pushes the consent to the bottom of the sheet when the fields leave space
 * above it.
 */
const styles = StyleSheet.create({
  consent: { marginTop: 'auto' },
});
