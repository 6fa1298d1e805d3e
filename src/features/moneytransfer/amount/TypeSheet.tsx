import { TitledSheet, type SheetRef } from '@/components';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { IssueCardItems } from '@/features/cardaccounts';
import { Colors } from '@/theme/colors';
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
  <IssueCardItems
    items={types.map((type) => ({ ...optionFor(type, amount), key: type.id }))}
    onActionPress={onChoose}
  />
);

export const TypeSheet = ({ sheet, ...choice }: Props & { sheet: SheetRef }) => (
  <TitledSheet
    ref={sheet}
    title="نوع انتقال وجه"
    subtitle={`انتقال وجه به مبلغ ${wordifyRialsInTomans(choice.amount)}`}
    snapPoints={['70%']}
    backgroundColor={Colors.background}
  >
    <Options {...choice} />
  </TitledSheet>
);
