import { NewModalSheet, QRScanner, type SheetRef } from '@/components';

interface Props {
  ref: SheetRef;
  getValue: (text: string) => void;
}

/** Passes the first code that the camera reads to `getValue`, and closes. */
export const GiftCameraScanModal = ({ ref, getValue }: Props) => {
  const dismiss = () => ref.current?.dismiss();
  const take = (text: string) => {
    // The camera goes on reading codes while the sheet is closing.
    if (!ref.current?.isOpen()) return;
    dismiss();
    getValue(text);
  };
  return (
    <NewModalSheet ref={ref} index={0} snapPoints={['100%']} isPage accessibilityLabel="اسکن بارکد">
      <QRScanner onSuccess={take} ButtonTitle="بازگشت" onButtonPress={dismiss} />
    </NewModalSheet>
  );
};
