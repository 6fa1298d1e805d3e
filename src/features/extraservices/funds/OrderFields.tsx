/*
 * Provides the input fields for the two kinds of order: an amount in rials for buying, a number of
 * units for redeeming. The values live in the parent and come back as props, so a field changes
 * only when onChange is called.
 */
import { StyleSheet } from 'react-native';
import { AmountField, CommonInput, CustomText, ErrorWidgetContainer, Loading } from '@/components';
import { persianNumberToEnglish } from '@/core/util/digits';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import type { FundState } from './useFund';

const MINIMUM = 'حداقل مبلغ مجاز برای سرمایه‌گذاری هر سرمایه گذار به میزان ارزش روز صدور یک واحد (unit) تعیین شده است.';

interface Props {
  /** Latin digits. */
  value: string;
  onChange: (digits: string) => void;
  /** Undefined before the first attempt to send. */
  validation?: FieldValidation;
}

/**
 * The amount in words is added from 10 rials on, which is one toman; below that there is no whole
 * toman to name. An empty value counts as 0 and shows just the minimum.
 */
export const PurchaseAmount = ({ value, onChange, validation }: Props) => (
  <AmountField
    label="مبلغ"
    description={Number(value) >= 10 ? `${MINIMUM}\n${wordifyRialsInTomans(value)}` : MINIMUM}
    iconColor={Colors.primary}
    amount={value}
    onChange={onChange}
    validation={validation}
  />
);

const ReadOnly = (field: { label: string; value: string }) => (
  <CommonInput {...field} icon="govahi" disable backgroundColor={Colors.light} inputContainerStyle={styles.legible} />
);

/**
 * Without data it shows the loading or the error with a retry, and with an empty list the reason
 * why nothing can be redeemed. The fields need a first licence.
 */
export const RevokeFields = ({ licences, value, onChange, validation }: Props & Pick<FundState, 'licences'>) => {
  if (!licences.data)
    return licences.loading ? <Loading /> : <ErrorWidgetContainer missing="فهرست واحدها" getData={licences.reload} />;
  const [licence] = licences.data;
  if (!licence) return <CustomText textMessage="امکان ابطال قبل از صدور سهم وجود ندارد." />;

  // The digits are converted before the test, as \d matches Latin digits only: ۱۲ arrives as 12
  // and is passed on. Input such as 1.5 or -3 is dropped and the field keeps its last value. The
  // empty text is accepted, so that the field can be cleared.
  const type = (text: string) => {
    const units = persianNumberToEnglish(text);
    if (/^\d*$/.test(units)) onChange(units);
  };
  return (
    <>
      <ReadOnly label="شماره گواهی" value={String(licence.licenseNumber ?? '')} />
      <ReadOnly label="موجودی روز قبل" value={String(licence.fundUnit ?? 0)} />
      <CommonInput
        label="تعداد ابطال"
        icon="revokedStock"
        iconColor={Colors.primary}
        keyboardType="numeric"
        value={value}
        onChangeText={type}
        validation={validation}
      />
    </>
  );
};

/**
 * Full opacity keeps the values easy to read although the inputs are disabled.
 */
const styles = StyleSheet.create({
  legible: { opacity: 1, borderColor: Colors.background },
});
