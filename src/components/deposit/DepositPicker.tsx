import { useState } from 'react';
import type { SheetHandle } from '@/components/sheet/types';
import type { SourceType } from '@/core/net/transferCalls';
import type { Deposit } from '@/core/types/deposit';
import { keyboard } from '@/platform/keyboard';
import { DepositField, type DepositFieldLook } from './DepositField';
import { DepositSheet } from './DepositSheet';
import { useSources, type Sources } from './useSources';

export interface DepositPickerProps extends DepositFieldLook {
  /** The deposit's record, or its number, which is shown even if the bank's list doesn't have it. */
  deposit: Partial<Deposit> | string | null | undefined;
  /** Called without a deposit when the field is cleared. */
  onChange: (deposit?: Deposit) => void;
  /** What is to be paid: the bank offers different deposits for different payments. */
  sourceType?: SourceType;
  /** The deposits, for a screen that loads the list itself. Otherwise the field loads it. */
  sources?: Sources;
  sheetTitle?: string;
  sheetSubtitle?: string;
  onOpen?: () => void;
}

/** A field for one of the customer's deposits, which is chosen in a sheet. */
export const DepositPicker = ({
  deposit,
  onChange,
  sourceType,
  sources: given,
  label = 'انتخاب سپرده',
  sheetTitle = 'انتخاب سپرده',
  sheetSubtitle,
  onOpen,
  ...look
}: DepositPickerProps) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  const loaded = useSources(sourceType, !given);
  const sources = given ?? loaded;
  const { favoriteItems = [], otherItems = [] } = sources.deposits ?? {};
  const chosen = typeof deposit === 'string' ? deposit && { accountNumber: deposit } : deposit;
  const listed =
    chosen && [...favoriteItems, ...otherItems].find(({ accountNumber }) => accountNumber === chosen.accountNumber);

  const open = () => {
    onOpen?.();
    keyboard.dismiss();
    sheet?.present();
  };
  return (
    <>
      <DepositField
        {...look}
        sources={sources}
        label={label}
        selectedSource={listed || chosen || null}
        onPress={open}
        clear={() => onChange()}
      />
      <DepositSheet title={sheetTitle} subtitle={sheetSubtitle} sources={sources} onPick={onChange} getRef={setSheet} />
    </>
  );
};
