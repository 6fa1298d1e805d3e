import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PasteButton } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { fetchCopiedText, readCopiedNumber } from './copiedNumber';

interface Props {
  inputValue: string;
  onPastePress: (value: string) => void;
}

/** Offers to paste the number that was in the clipboard when the sheet opened. Once pasted, it isn't offered again. */
export const ClipboardValue = ({ inputValue, onPastePress }: Props) => {
  const hasPreset = useAppSelector(({ transfer }) => !!(transfer.transferTo ?? transfer.transferToShaba));
  const [read] = useState(() => async () => !hasPreset && fetchCopiedText());
  const { data: copied } = useLoad(read);
  const [isPasted, setPasted] = useState(false);
  if (!copied || isPasted || inputValue) return null;

  const { clipboardValue, pasteLabel } = copied;
  const paste = async () => {
    setPasted(true);
    const number = clipboardValue ?? (await readCopiedNumber());
    if (number) onPastePress(number);
    else showToast('جاگذاری انجام نشد', 'شماره کارت، سپرده یا شبا در متن کپی شده پیدا نشد.');
  };
  return <PasteButton title={pasteLabel} arrowDirection="up" onPress={paste} pastedStyle={styles.bubble} />;
};

const styles = StyleSheet.create({
  bubble: { marginVertical: INNER_CARD_SPACE.xxSmall },
});
