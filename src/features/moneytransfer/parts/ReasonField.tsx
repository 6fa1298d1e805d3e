import { useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { CommonInput, DataList, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { PaymentReason } from '../types';

interface Props {
  label: string;
  sheetTitle?: string;
  reasons: readonly PaymentReason[];
  reason?: PaymentReason | null;
  onChange: (reason: PaymentReason) => void;
  isRequired?: boolean;
  error?: string;
  /** What a press on the sheet's backdrop does. */
  pressBehavior?: 'close' | 'none';
}

/** What a payment is for: the field, and the sheet with the bank's list. */
export const ReasonField = ({
  label,
  sheetTitle = label,
  reasons,
  reason,
  onChange,
  isRequired,
  error,
  pressBehavior,
}: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();

  const open = () => {
    Keyboard.dismiss();
    sheet.current?.present();
  };

  const choose = (chosen: PaymentReason) => {
    onChange(chosen);
    close();
  };

  return (
    <>
      <CommonInput
        pressable
        label={label}
        value={reason?.title}
        onPress={open}
        isRequiered={isRequired}
        showErrorMessage={!!error}
        validation={{ message: error }}
        hasIcon={false}
      />
      <NewModalSheet
        ref={sheet}
        snapPoints={['80%']}
        scrollable
        indicator={false}
        pressBehavior={pressBehavior}
        headerComponent={<DetailHeader title={sheetTitle} onClose={close} />}
      >
        <DataList data={reasons} onPress={choose} dividerColor={Colors.light} style={styles.list} />
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  list: { margin: SPACE_AROUND.medium },
});
