import { useRef } from 'react';
import { TitledSheet } from '@/components/sheet/TitledSheet';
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
  /** The choice itself pays or saves: see `Press`. */
  final?: boolean;
  /** Called when the customer closes the sheet with the button in its header. */
  onCancel?: () => void;
  getRef?: (handle: SheetHandle) => void;
}

/** The deposits of `useSources`, of which one is chosen. */
export const DepositSheet = ({ title, subtitle, sources, onPick, final, onCancel, getRef }: Props) => {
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
    <TitledSheet
      title={title}
      subtitle={subtitle}
      snapPoints={['70%']}
      scrollable={false}
      backgroundColor={Colors.background}
      onClose={cancel}
      getRef={(handle) => {
        sheet.current = handle;
        getRef?.(handle);
      }}
    >
      <SourceList sources={sources} onPress={pick} final={final} />
    </TitledSheet>
  );
};
