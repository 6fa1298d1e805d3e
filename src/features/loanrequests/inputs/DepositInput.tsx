/*
 * Lets the customer pick a deposit and stores its account number; when no deposit is passed, '' is
 * stored and the default value shows again.
 */
import { DepositPicker } from '@/components';
import { notesOf } from './notes';
import type { InputProps } from './types';

export const DepositInput = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  return (
    <DepositPicker
      {...notesOf(props)}
      isRequiered={false}
      deposit={String(value || parameter.defaultValue?.value || '')}
      onChange={(deposit) => setValue(deposit?.accountNumber ?? '')}
    />
  );
};
