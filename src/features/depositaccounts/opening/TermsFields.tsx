/*
 * Draws the fields that `fieldsOf` allows for a product: the paying deposit, the amount, the
 * deposit for the profit and the day of the profit. The parent owns the terms, and each field
 * reports its own part through `onChange`. Only the text of the amount is kept here.
 */
import { useState } from 'react';
import { AmountField, ChoiceField, DataList, DepositSelector } from '@/components';
import { Colors } from '@/theme/colors';
import type { DepositData } from '../types';
import { dayOfMonth, type ProfitDay } from './days';
import { fieldsOf, sourceTexts, type Terms, type TermsValidation } from './rules';

interface Props {
  product: DepositData;
  terms: Terms;
  /**
   * Missing until the form has been validated. The amount has no entry in it, as the form reports
   * an amount below the minimum with a toast.
   */
  validation?: TermsValidation;
  /**
   * Clearing sends the key with the value undefined. The key must be present, because the parent
   * spreads the change over the old terms and an absent key would leave the old choice in place.
   */
  onChange: (changed: Partial<Terms>) => void;
}

/** The fields that this product asks for. */
export const TermsFields = ({ product, terms, validation, onChange }: Props) => {
  const has = fieldsOf(product);
  // The text is separate from the number so that the field can be empty: a starting amount of 0
  // gives an empty text, and 100 gives "100". It is read from the terms only on mounting, so
  // another product needs a new mount, which the form's `key` brings about.
  const [amount, setAmount] = useState(String(terms.initialAmountField || ''));
  return (
    <>
      {has.source && (
        <DepositSelector
          {...sourceTexts(product)}
          sourceType="NORMAL_TRANSFER"
          modalTitle="انتخاب حساب"
          modalSubtitle="یکی از سپرده‌های خود را جهت برداشت مبلغ اولیه انتخاب کنید."
          onDepositSelect={(depositOfType) => onChange({ depositOfType })}
          clearDeposit={() => onChange({ depositOfType: undefined })}
          validation={validation?.depositOfType}
        />
      )}
      {has.amount && (
        <AmountField
          isRequiered
          label="مبلغ افتتاحیه (ریال)"
          description="مبلغ اولیه بابت افتتاح سپرده را وارد نمایید."
          amount={amount}
          onChange={(digits) => {
            setAmount(digits);
            // An emptied field reports 0, since `Number('')` is 0, while the text above stays
            // empty.
            onChange({ initialAmountField: Number(digits) });
          }}
        />
      )}
      {has.profitDeposit && (
        <DepositSelector
          label="انتخاب سپرده (بابت واریز سود)"
          description="سپرده منتخب بابت واریز سود را انتخاب کنید."
          sourceType="OPEN_ACCOUNT"
          modalTitle="انتخاب حساب "
          modalSubtitle="یکی از سپرده‌های خود را جهت واریز سود انتخاب کنید."
          onDepositSelect={(depositFeeOfType) => onChange({ depositFeeOfType })}
          clearDeposit={() => onChange({ depositFeeOfType: undefined })}
          validation={validation?.depositFeeOfType}
        />
      )}
      {has.profitDay && (
        <ChoiceField<ProfitDay>
          isRequiered
          icon="Calender"
          label="روز واریز سود"
          description="تاریخ روزی که می‌خواهید سود سپرده برای شما واریز گردد را مشخص کنید."
          sheetTitle="روز "
          sheetSubtitle="روز را انتخاب کنید."
          value={terms.dayOfMonth?.title}
          onChoose={(day) => onChange({ dayOfMonth: day })}
          hasClose
          clear={() => onChange({ dayOfMonth: undefined })}
          validation={validation?.dayOfMonth}
        >
          {(choose) => <DataList data={dayOfMonth} dividerColor={Colors.light} onPress={choose} />}
        </ChoiceField>
      )}
    </>
  );
};
