/*
 * Joins a deposit field and its sheet around an account number that the parent holds. The number
 * comes in as a prop, is looked up among the loaded deposits for its details, and goes out through
 * `onChange` when a deposit is picked or the field is cleared. Nothing about the choice is stored
 * here, so the field changes when the parent passes the new number back.
 */
import { useState } from 'react';
import type { SheetHandle } from '@/components/sheet/types';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { recordsIn } from '@/core/util/records';
import { DepositField } from './DepositField';
import { DepositSheet } from './DepositSheet';
import { useSources } from './useSources';

interface Props {
  label: string;
  accountNumber: string;
  validation: FieldValidation;
  /**
   * Gets an empty string when the field is cleared.
   */
  onChange: (accountNumber: string) => void;
}

/** The deposit that an automatic payment draws on. It always shows the number that will be sent, also one that the list lacks. */
export const DebitedDeposit = ({ label, accountNumber, validation, onChange }: Props) => {
  const sources = useSources();
  // Filled by `getRef` of the sheet; until then a press on the field does nothing.
  const [sheet, setSheet] = useState<SheetHandle>();
  // Undefined while no loaded deposit has this number; the field then gets a record with the
  // number alone, without title or bank.
  const listed = [...recordsIn(sources.deposits?.otherItems), ...recordsIn(sources.deposits?.favoriteItems)].find(
    (deposit) => deposit.accountNumber === accountNumber,
  );

  return (
    <>
      <DepositField
        label={label}
        sources={sources}
        selectedSource={accountNumber ? (listed ?? { accountNumber }) : null}
        validation={validation}
        showErrorMessage={validation.isInvalid}
        onPress={() => sheet?.present()}
        clear={() => onChange('')}
      />
      <DepositSheet
        title="انتخاب سپرده"
        sources={sources}
        onPick={(deposit) => onChange(deposit.accountNumber)}
        getRef={setSheet}
      />
    </>
  );
};
