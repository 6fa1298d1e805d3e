/*
 * Collects the terms of a new deposit, the signature and an optional group, and hands them to the
 * final check of the payment. `submit` checks the form and opens the sheet with the rules; when
 * the bank has recorded the consent, the sheet calls `openFinalCheck`, which navigates. The form
 * holds the terms and the fields report partial changes to it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, FormContainer, GeneralInfoBox, PaymentLayout, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import { getMoney } from '@/core/util/money';
import { DepositGroup, type GroupCode } from '@/features/accountopening';
import { openDepositPayload } from '@/features/payments';
import { keyboard } from '@/platform/keyboard';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { SignatureStrip } from '../signature/SignatureStrip';
import { askForSignature, useSignatures } from '../signature/useSignatures';
import type { DepositData } from '../types';
import { isInterestFree, validateTerms, type Terms, type TermsValidation } from './rules';
import { RulesSheet } from './RulesSheet';
import { TermsFields } from './TermsFields';

/**
 * A rate of 0 adds no sentence about profit, and a missing sub-type leaves its place empty.
 */
const introductionOf = ({ title, subType, interestRate }: DepositData) =>
  `شما ${title} را با کد زیرنوع ${subType ?? ''} افتتاح می‌کنید.` +
  (interestRate ? ` نرخ سود این سپرده ${interestRate} درصد است.` : '');

const Form = ({ product }: { product: DepositData }) => {
  // The amount starts at the product's minimum, so a customer who leaves it untouched passes the
  // check in `submit`.
  const [terms, setTerms] = useState<Terms>({ initialAmountField: product.initialAmount });
  // Undefined until the first submit gets as far as `validateTerms`, so an untouched form shows no
  // errors.
  const [validation, setValidation] = useState<TermsValidation>();
  const [group, setGroup] = useState<GroupCode>();
  const signatures = useSignatures();
  const { signSerial } = signatures;
  const rules = useRef<SheetHandle>(null);
  // `DepositGroup` receives this ref to put its own check in it, which `submit` then calls.
  const validateGroup = useRef<() => boolean>(null);

  const submit = () => {
    // Compared with undefined, so that a serial of 0 would still count as a chosen signature.
    if (signSerial === undefined) return askForSignature();
    keyboard.dismiss();
    // `validateTerms` does not compare the amount with the minimum, so that is done here. With a
    // minimum of 100, an amount of 99 is refused and 100 passes. A cleared field counts as 0 and
    // is refused as well.
    if (terms.initialAmountField < product.initialAmount) {
      const least = getMoney(product.initialAmount);
      return showToast('مقدار غیرمجاز', `مبلغ وارد شده باید بیشتر از مقدار ${least} ریال باشد`);
    }
    const result = validateTerms(product, terms);
    // The state changes with the next render, so the decision below reads `result` and not
    // `validation`.
    setValidation(result);
    // A group's code that was typed but not checked wouldn't be sent with the order.
    const isGroupSettled = validateGroup.current?.() ?? true;
    // Both checks have run by now, even if the first one failed, so the customer sees the errors
    // of the terms and of the group together.
    if (result.isValid && isGroupSettled) rules.current?.present();
  };

  const openFinalCheck = () => {
    // The signature is checked again because this runs later than `submit`, after the sheet was
    // read and accepted.
    if (signSerial === undefined) return askForSignature();
    // The two deposits have different roles: `deposit` pays the amount and the fee,
    // `interestDeposit` receives the profit. A group without a value is left out of the order.
    navigate(
      ROUTE_NAMES.paymentFinalCheck,
      openDepositPayload({
        offer: product,
        deposit: terms.depositOfType,
        amount: terms.initialAmountField,
        haveAmount: !isInterestFree(product),
        interestDeposit: terms.depositFeeOfType,
        interestDay: terms.dayOfMonth,
        fee: product.wage,
        group: group?.value ? { id: group.value, title: group.label } : undefined,
        signers: [{ signSerial }],
      }),
    );
  };

  // Each field reports just what it changed, and the updater merges that into the latest terms, so
  // one field cannot undo another's change.
  return (
    <PaymentLayout
      title={`افتتاح ${product.title}`}
      hasBack
      button
      buttonLabel="ادامه"
      onPress={submit}
      loading={signatures.loading}
      contentStyle={styles.spaced}
    >
      <GeneralInfoBox scale={0.8} fontSize={FontSize.xSmall} message={introductionOf(product)} style={styles.info} />
      <FormContainer style={styles.spaced}>
        <TermsFields
          product={product}
          terms={terms}
          validation={validation}
          onChange={(changed) => setTerms((before) => ({ ...before, ...changed }))}
        />
        <View>
          <SignatureStrip signatures={signatures} />
          <CustomText
            textMessage="امضای مورد نظر خود را از بین امضاهای تعریف شده انتخاب و یا امضای جدید اضافه کنید."
            thin
            fontSize={FontSize.xxSmall}
            style={styles.caption}
          />
        </View>
      </FormContainer>
      <DepositGroup onPress={setGroup} getValidateField={validateGroup} />
      <RulesSheet sheet={rules} product={product} onAccepted={openFinalCheck} />
    </PaymentLayout>
  );
};

/** The form for a new deposit. If the open page gets another product, the `key` clears the form. */
export const OpenDepositTemplate = ({ route: { params } }: ScreenProps<'newDeposit'>) => (
  <Form key={params.depositData.id} product={params.depositData} />
);

const styles = StyleSheet.create({
  spaced: { gap: SPACE_AROUND.medium },
  info: { marginBottom: 0 },
  caption: { marginStart: SPACE_AROUND.xxSmall, marginTop: SPACE_AROUND.xxSmall },
});
