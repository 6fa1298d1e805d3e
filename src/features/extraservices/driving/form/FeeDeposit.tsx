import { useState } from 'react';
import { DepositPicker, TourGuideAuxiliaryStep, useSources } from '@/components';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import type { Id } from '@/core/types/common';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { recordsIn } from '@/core/util/records';

/**
 * The deposit that pays for an inquiry. One that was saved with a plate is used only if the customer still has it, so
 * that the fee never comes from an account that the field doesn't show.
 */
export function useFeeDeposit(savedId?: Id) {
  const sources = useSources();
  const [key, choose] = useState(savedId);
  // After a refusal the list is loaded again. The choice stays in sight meanwhile.
  const deposits = useLastKnown(sources.deposits);
  const deposit = [...recordsIn(deposits?.favoriteItems), ...recordsIn(deposits?.otherItems)].find(
    ({ id, accountNumber }) => key !== undefined && [String(id), accountNumber].includes(String(key)),
  );
  return { sources, deposit, choose };
}

type Props = ReturnType<typeof useFeeDeposit> & { validation: FieldValidation };

export const FeeDeposit = ({ choose, ...field }: Props) => (
  <TourGuideAuxiliaryStep elementName="depositAccount">
    <DepositPicker
      {...field}
      label="پرداخت از"
      isRequiered={false}
      sheetSubtitle="سپرده مورد نظر جهت برداشت وجه استعلام را انتخاب کنید."
      onChange={(deposit) => choose(deposit?.accountNumber)}
    />
  </TourGuideAuxiliaryStep>
);
