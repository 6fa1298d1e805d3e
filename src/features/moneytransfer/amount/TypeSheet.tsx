import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { DataList, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { SPACE_AROUND } from '@/theme/sizes';
import { optionFor, type TransferTypeEntry } from './transferTypes';

interface Props {
  types: TransferTypeEntry[];
  amount: number;
  onChoose: (type: TransferTypeEntry) => void;
}

/** Mounted at each opening of the sheet, so the time windows are judged then and not when the page was opened. */
const Options = ({ types, amount, onChoose }: Props) => (
  <DataList
    separate
    data={types.map((type) => optionFor(type, amount))}
    onPress={onChoose}
    firstSection={7}
    iconSize={28}
    style={styles.list}
  />
);

export const TypeSheet = ({ sheet, ...choice }: Props & { sheet: RefObject<SheetHandle | null> }) => (
  <NewModalSheet
    ref={sheet}
    snapPoints={['70%']}
    indicator={false}
    scrollable
    headerComponent={
      <DetailHeader
        title="نوع انتقال وجه"
        subtitle={`انتقال وجه به مبلغ ${wordifyRialsInTomans(choice.amount)}`}
        onClose={() => sheet.current?.dismiss()}
      />
    }
  >
    <Options {...choice} />
  </NewModalSheet>
);

const styles = StyleSheet.create({
  list: { margin: SPACE_AROUND.medium },
});
