import { useEffect, useRef } from 'react';
import { QRScanner } from '@/components';
import { back } from '@/platform/back';
import { sayadIdIn } from './rules';

interface Props {
  /** Called once, for the first code that comes into view. */
  onRead: (sayadId: string) => void;
  onClose: () => void;
}

export const SayadScanner = ({ onRead, onClose }: Props) => {
  const hasRead = useRef(false);
  const read = (code: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    onRead(sayadIdIn(code));
  };

  useEffect(
    () =>
      back.listen(() => {
        onClose();
        return true;
      }),
    [onClose],
  );

  return <QRScanner onSuccess={read} ButtonTitle="بستن" onButtonPress={onClose} />;
};
