import { CommonInput, DepositSelector } from '@/components';
import { MONEY_MASK } from '@/core/constants/inputs';
import { persianNumberToEnglish } from '@/core/util/digits';
import { numberWithCommas } from '@/core/util/money';
import type { DepositData } from '../types';
import { ProfitDayField } from './ProfitDayField';
import { fieldsOf, sourceTexts, type Terms, type TermsValidation } from './rules';

/** Fifteen digits with their commas: every such amount is exact as a number. */
const LONGEST_AMOUNT = 19;

interface Props {
  product: DepositData;
  terms: Terms;
  validation?: TermsValidation;
  onChange: (changed: Partial<Terms>) => void;
}

/** The fields that this product asks for. */
export const TermsFields = ({ product, terms, validation, onChange }: Props) => {
  const has = fieldsOf(product);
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
        <CommonInput
          isRequiered
          icon="Money"
          label="مبلغ افتتاحیه (ریال)"
          description="مبلغ اولیه بابت افتتاح سپرده را وارد نمایید."
          keyboardType="numeric"
          maskInput
          maskOptions={MONEY_MASK}
          maxLength={LONGEST_AMOUNT}
          value={terms.initialAmountField ? numberWithCommas(terms.initialAmountField) : ''}
          onChangeText={(text) =>
            onChange({ initialAmountField: Number(persianNumberToEnglish(text).replace(/\D/g, '')) })
          }
          hasClose
          clear={() => onChange({ initialAmountField: 0 })}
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
        <ProfitDayField
          day={terms.dayOfMonth}
          onChange={(dayOfMonth) => onChange({ dayOfMonth })}
          validation={validation?.dayOfMonth}
        />
      )}
    </>
  );
};
