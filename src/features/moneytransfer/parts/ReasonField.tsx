import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, DataList, DetailHeader, NewModalSheet, Svg, type SheetHandle } from '@/components';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { PaymentReason } from '../types';

interface Props {
  label: string;
  sheetTitle?: string;
  reasons: readonly PaymentReason[];
  reason?: PaymentReason | null;
  onChange: (reason: PaymentReason) => void;
  onOpen?: () => void;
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
  onOpen,
  isRequired,
  error,
  pressBehavior,
}: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();

  const open = () => {
    onOpen?.();
    keyboard.dismiss();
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
        leftIcon={
          <Svg
            name="ChevronUp"
            width={16}
            height={16}
            stroke={Colors.lightDark}
            fill={Colors.lightDark}
            style={styles.chevron}
          />
        }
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
  chevron: { position: 'absolute', end: SPACE_AROUND.small, pointerEvents: 'none', transform: [{ rotate: '180deg' }] },
  list: { margin: SPACE_AROUND.medium },
});
