import { useState } from 'react';
import { DepositField, DepositSheet, useSources, type SheetHandle } from '@/components';
import { recordsIn } from '@/core/util/records';
import { notesOf } from './notes';
import type { InputProps } from './types';

export const DepositInput = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const [sheet, setSheet] = useState<SheetHandle>();
  const sources = useSources();
  const accountNumber = String(value || parameter.defaultValue?.value || '');
  const deposits = [...recordsIn(sources.deposits?.favoriteItems), ...recordsIn(sources.deposits?.otherItems)];
  const deposit = deposits.find((own) => own.accountNumber === accountNumber);
  return (
    <>
      <DepositField
        {...notesOf(props)}
        sources={sources}
        isRequiered={false}
        selectedSource={accountNumber ? (deposit ?? { accountNumber }) : null}
        onPress={() => sheet?.present()}
        clear={() => setValue('')}
      />
      <DepositSheet
        title="انتخاب سپرده"
        sources={sources}
        onPick={(picked) => setValue(picked.accountNumber)}
        getRef={setSheet}
      />
    </>
  );
};
