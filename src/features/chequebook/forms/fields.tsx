/*
 * Provides the fields and styles that the forms for issuing and transferring a cheque have in
 * common. Except for the read-only one, each field takes the whole form, reads its own value and
 * fault from it, and passes a change of a single key back.
 */
import { StyleSheet } from 'react-native';
import { ChoiceField, CommonInput, DataList } from '@/components';
import { persianNumberToEnglish } from '@/core/util/digits';
import { SPACE_AROUND } from '@/theme/sizes';
import { DESCRIPTION_FIELD, REASON_FIELD, SHEBA_FIELD } from '../constants';
import type { ChequeSetting } from '../records';
import { reasonsOf, type Reason } from './rules';
import type { ChequeForm } from './useChequeForm';

interface Props {
  form: ChequeForm;
}

export const FixedField = ({ label, value }: { label: string; value: string }) => (
  <CommonInput label={label} icon="Cheque" value={value} disable />
);

/**
 * The form keeps the whole reason: the field shows its title, the order carries its id.
 */
export const ReasonField = ({ form: { values, change, faultOf }, setting }: Props & { setting: ChequeSetting }) => (
  <ChoiceField<Reason>
    label="موضوع پرداخت (بابت)"
    icon="PaymentReason"
    snapPoints={['90%']}
    value={values.reason?.title}
    onChoose={(reason) => change({ reason })}
    {...faultOf(REASON_FIELD)}
  >
    {(choose) => <DataList data={reasonsOf(setting)} separate onPress={choose} />}
  </ChoiceField>
);

/**
 * An Iranian IBAN has 26 characters, IR and 24 digits. autoCapitalize only guides the keyboard, so
 * "ir" can still come in; it passes the check and is sent in capitals.
 */
export const ShebaField = ({ form: { values, change, faultOf } }: Props) => (
  <CommonInput
    testID={SHEBA_FIELD}
    label="شماره شبا مقصد (اختیاری)"
    icon="IR"
    maxLength={26}
    autoCapitalize="characters"
    autoCorrect={false}
    value={values.sheba}
    onChangeText={(text) => change({ sheba: persianNumberToEnglish(text) })}
    hasClose
    {...faultOf(SHEBA_FIELD)}
  />
);

/**
 * The text is stored as typed. Blanks and line breaks alone don't pass validateIssue, but blanks
 * around a text are kept and sent.
 */
export const DescriptionField = ({ form: { values, change, faultOf } }: Props) => (
  <CommonInput
    testID={DESCRIPTION_FIELD}
    label="شرح"
    hasIcon={false}
    maxLength={25}
    multiline
    numberOfLines={3}
    height={64}
    value={values.description}
    onChangeText={(description) => change({ description })}
    hasClose
    {...faultOf(DESCRIPTION_FIELD)}
  />
);

export const formStyles = StyleSheet.create({
  page: { gap: SPACE_AROUND.medium },
  card: { gap: SPACE_AROUND.small },
  // Dimmed less than other read-only fields, since the customer checks the receiver by this name.
  legible: { opacity: 0.75 },
});
