import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from '@/components/dialog/Modal';
import { QRScanner } from './QRScanner';

interface Props {
  buttonLabel?: string;
  /** Called once, with the first code in view, after `onClose`. */
  onCode: (text: string) => void;
  onClose: () => void;
}

/**
 * A scanner that covers the whole screen for as long as it is mounted. The page beneath keeps its form and its scroll
 * position.
 */
export const QRScannerLayer = ({ buttonLabel, onCode, onClose }: Props) => {
  const hasRead = useRef(false);
  const read = (text: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    onClose();
    onCode(text);
  };
  return (
    <Modal
      modalVisible
      accessibilityLabel="اسکن بارکد"
      blurEffect={false}
      onRequestClose={onClose}
      content={
        <View style={StyleSheet.absoluteFill}>
          <QRScanner onSuccess={read} ButtonTitle={buttonLabel} onButtonPress={onClose} />
        </View>
      }
    />
  );
};
