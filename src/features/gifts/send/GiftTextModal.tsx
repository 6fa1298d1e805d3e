import { useState, type Ref } from 'react';
import { CommonInput, DataList, EmptyScreen, type SheetHandle } from '@/components';
import { holdsText } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { GiftSheet } from '../parts/GiftSheet';

interface Props {
  ref: Ref<SheetHandle>;
  texts: readonly string[];
  onTextPress: (text: string) => void;
}

export const GiftTextModal = ({ ref, texts, onTextPress }: Props) => {
  const [search, setSearch] = useState('');
  const rows = [...new Set(texts)].filter((text) => holdsText(text, search)).map((text) => ({ id: text, title: text }));
  return (
    <GiftSheet ref={ref} snapPoints={['100%']} title="متن هدیه را انتخاب کنید." backgroundColor={Colors.light}>
      <CommonInput
        placeholder="جستجو"
        icon="Search"
        height={50}
        value={search}
        onChangeText={setSearch}
        hasClose
        clear={() => setSearch('')}
      />
      {rows.length ? (
        <DataList data={rows} onPress={({ id }) => onTextPress(id)} titleFontSize={FontSize.small} secondSection={0} />
      ) : (
        <EmptyScreen source={Images.giftEmptyList} hasLottie={false} message="متنی پیدا نشد." />
      )}
    </GiftSheet>
  );
};
