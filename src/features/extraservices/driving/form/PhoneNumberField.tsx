import { useAppSelector } from '@/core/statestore/store';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { findOperator } from '@/core/util/operators';
import { NumberField, OperatorImage } from '@/features/payments';

interface Props {
  label: string;
  value?: string;
  onChange: (number: string) => void;
  validation: FieldValidation;
}

/**
 * A field for a mobile number, with its operator's logo. The number is typed, the customer's own, or one of the phone's
 * contacts.
 */
export const PhoneNumberField = ({ value = '', onChange, ...field }: Props) => {
  const prefixes = useAppSelector((state) => state.app.operators.prefix);
  return (
    <NumberField
      {...field}
      icon="Mobile"
      tourElement="phoneNumber"
      value={value}
      onChange={onChange}
      leftIcon={<OperatorImage source={findOperator(value, prefixes)} />}
      hasOwnNumber
      hasContacts
    />
  );
};
