import type { CodeFormat } from './types';
import { Scanner } from './Scanner';

interface Props {
  /** Called with each new code that comes into view, until the scanner is unmounted. */
  onSuccess: (text: string) => void;
  ButtonTitle?: string;
  onButtonPress?: () => void;
}

const FORMATS: readonly CodeFormat[] = ['qr', 'ean13'];

export const QRScanner = ({ onSuccess, ButtonTitle = 'بستن', onButtonPress }: Props) => (
  <Scanner
    formats={FORMATS}
    onCode={onSuccess}
    buttonLabel={ButtonTitle}
    onClose={() => onButtonPress?.()}
    window={{ top: 25, height: 40 }}
  />
);
