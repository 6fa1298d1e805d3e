/*
 * Turns the first field of a bill type into a number field with a fitting label, example, icon and
 * length.
 */
import type { ComponentProps } from 'react';
import { NumberField } from '../mobile/NumberField';
import type { BillKind } from '../types';
import { BILL_ID_FIELD, INPUTS, MOBILE_NUMBER_FIELD, PHONE_NUMBER_FIELD } from './constants';

type Field = ComponentProps<typeof NumberField>;

interface Props extends Pick<Field, 'value' | 'onChange' | 'onSubmit' | 'onScan' | 'validation' | 'tourElement'> {
  billType: BillKind;
}

/** Asks for what identifies a bill of this type: its id, or a telephone number. */
export const BillIdField = ({ billType, onScan, ...field }: Props) => {
  const [first = ''] = billType.fields;
  // A first field that isn't in `INPUTS` gets the settings of a bill id.
  const { name, pattern, icon, length } = INPUTS[first as keyof typeof INPUTS] ?? INPUTS[BILL_ID_FIELD];
  // Telephone numbers can be picked from the contacts but not scanned; other ids the other way
  // round. The customer's own number is offered only for a mobile bill.
  const isTelephone = first === PHONE_NUMBER_FIELD || first === MOBILE_NUMBER_FIELD;
  return (
    <NumberField
      {...field}
      label={`${name} را وارد کنید مثلا: ${pattern}`}
      placeholder={pattern}
      icon={icon}
      maxLength={length}
      testID={BILL_ID_FIELD}
      onScan={isTelephone ? undefined : onScan}
      hasOwnNumber={first === MOBILE_NUMBER_FIELD}
      hasContacts={isTelephone}
    />
  );
};
