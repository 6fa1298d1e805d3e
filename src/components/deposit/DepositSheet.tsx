import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DetailHeader } from '@/components/sheet/DetailHeader';
import { NewModalSheet } from '@/components/sheet/NewModalSheet';
import type { SheetHandle } from '@/components/sheet/types';
import type { Deposit } from '@/core/types/deposit';
import { Colors } from '@/theme/colors';
import { SourceList } from './SourceList';
import type { Sources } from './useSources';

interface Props {
  title: string;
  subtitle?: string;
  sources: Sources;
  onPick: (deposit: Deposit) => void;
  /** The customer has left with the header's button. */
  onCancel?: () => void;
  getRef?: (handle: SheetHandle) => void;
}

export const DepositSheet = ({ title, subtitle, sources, onPick, onCancel, getRef }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const cancel = () => {
    sheet.current?.dismiss();
    onCancel?.();
  };
  const pick = (deposit: Deposit) => {
    onPick(deposit);
    sheet.current?.dismiss();
  };
  return (
    <NewModalSheet
      index={0}
      indicator={false}
      snapPoints={['70%']}
      style={styles.sheet}
      headerComponent={<DetailHeader title={title} subtitle={subtitle} onClose={cancel} />}
      getRef={(handle) => {
        sheet.current = handle;
        getRef?.(handle);
      }}
    >
      <SourceList sources={sources} onPress={pick} />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.background },
});
