import type { ComponentProps } from 'react';
import { DepositPicker, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import type { Deposit } from '@/core/types/deposit';

interface Props extends Omit<ComponentProps<typeof DepositPicker>, 'onChange'> {
  /** Gets null when the field is cleared. */
  onChange: (deposit: Deposit | null) => void;
}

/** The deposit that pays a top-up or a package. */
export const SourceField = ({ onChange, ...field }: Props) => (
  <TourGuideAuxiliaryStep elementName={TourGuideElements.topUp.accountNumber}>
    <DepositPicker
      {...field}
      label="سپرده پرداخت"
      isRequiered={false}
      onChange={(deposit) => onChange(deposit ?? null)}
    />
  </TourGuideAuxiliaryStep>
);
