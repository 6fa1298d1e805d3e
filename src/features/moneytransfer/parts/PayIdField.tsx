import { CommonInput } from '@/components';
import { os } from '@/platform/os';

interface Props {
  value?: string | null;
  onChange: (payId: string) => void;
  payIdLength?: number;
}

const LONGEST_PAY_ID = 30;

/** A field for the number by which the receiver identifies this payment. */
export const PayIdField = ({ value, onChange, payIdLength }: Props) => (
  <CommonInput
    label="شناسه واریز"
    value={value}
    onChangeText={onChange}
    maxLength={payIdLength || LONGEST_PAY_ID}
    keyboardType="numeric"
    returnKeyType={os === 'ios' ? 'done' : 'next'}
    autoComplete="off"
    hasIcon={false}
  />
);
