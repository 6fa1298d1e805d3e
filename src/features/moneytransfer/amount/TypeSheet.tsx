import { DataList, TitledSheet, type SheetRef } from '@/components';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { optionFor, type TransferTypeEntry } from './transferTypes';

interface Props {
  types: TransferTypeEntry[];
  amount: number;
  onChoose: (type: TransferTypeEntry) => void;
}

/**
 * Mounted whenever the sheet opens, so that the hours of each transfer type are checked then, and not when the page was
 * opened.
 */
const Options = ({ types, amount, onChoose }: Props) => (
  <DataList
    separate
    data={types.map((type) => optionFor(type, amount))}
    onPress={onChoose}
    firstSection={7}
    iconSize={28}
  />
);

export const TypeSheet = ({ sheet, ...choice }: Props & { sheet: SheetRef }) => (
  <TitledSheet
    ref={sheet}
    title="نوع انتقال وجه"
    subtitle={`انتقال وجه به مبلغ ${wordifyRialsInTomans(choice.amount)}`}
    snapPoints={['70%']}
  >
    <Options {...choice} />
  </TitledSheet>
);
