/*
 * Lets the customer search the gift texts in a full-height sheet and pick one. The list is
 * filtered anew at each render, and an empty screen replaces it when no text matches.
 */
import { useState, type Ref } from 'react';
import { CommonInput, DataList, EmptyScreen, TitledSheet, type SheetHandle } from '@/components';
import { holdsText } from '@/core/util/digits';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';

interface Props {
  ref: Ref<SheetHandle>;
  texts: readonly string[];
  onTextPress: (text: string) => void;
}

export const GiftTextModal = ({ ref, texts, onTextPress }: Props) => {
  const [search, setSearch] = useState('');
  // The text itself serves as the row's id, so duplicates must go first: ['a', 'b', 'a'] becomes
  // rows a and b, in that order.
  const rows = [...new Set(texts)].filter((text) => holdsText(text, search)).map((text) => ({ id: text, title: text }));
  return (
    <TitledSheet ref={ref} snapPoints={['100%']} title="متن هدیه را انتخاب کنید.">
      <CommonInput placeholder="جستجو" icon="Search" height={50} value={search} onChangeText={setSearch} hasClose />
      {rows.length ? (
        <DataList data={rows} onPress={({ id }) => onTextPress(id)} titleFontSize={FontSize.small} secondSection={0} />
      ) : (
        <EmptyScreen source={Images.giftEmptyList} hasLottie={false} message="متنی پیدا نشد." />
      )}
    </TitledSheet>
  );
};
