import { useState } from 'react';
import type { SheetHandle } from '@/components/sheet/types';
import type { Deposit } from '@/core/types/deposit';
import { DepositField, type DepositFieldLook } from './DepositField';
import { DepositSheet } from './DepositSheet';
import { useSelection } from './useSelection';
import type { Sources } from './useSources';

export interface DepositPickerProps extends DepositFieldLook {
  /** Chosen by the screen; the customer's own choice holds until the screen chooses another account. */
  defaultValue?: Partial<Deposit> | null;
  clearDeposit?: () => void;
}

interface Props extends DepositPickerProps {
  sources: Sources;
  /** When it changes, `defaultValue` is chosen again. */
  accountNumber?: string;
  modalTitle?: string;
  modalSubtitle?: string;
  onOpen?: () => void;
  onPick?: (deposit: Deposit) => void;
}

/** The field with its sheet. */
export const DepositPicker = ({
  sources,
  defaultValue = {},
  accountNumber,
  label = 'انتخاب سپرده',
  modalTitle = 'انتخاب سپرده',
  modalSubtitle,
  onOpen,
  onPick,
  clearDeposit,
  ...look
}: Props) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  const [selected, select] = useSelection(defaultValue, accountNumber);

  return (
    <>
      <DepositField
        {...look}
        sources={sources}
        label={label}
        selectedSource={selected}
        showErrorMessage={look.validation?.isInvalid}
        onPress={() => {
          onOpen?.();
          sheet?.present();
        }}
        clear={() => {
          clearDeposit?.();
          select(null);
        }}
      />
      <DepositSheet
        title={modalTitle}
        subtitle={modalSubtitle}
        sources={sources}
        onPick={(deposit) => {
          select(deposit);
          onPick?.(deposit);
        }}
        getRef={setSheet}
      />
    </>
  );
};
