/*
 * Sample states of the two kinds of tag: `LocalTag` in each of the key colours, and `Tag` with and
 * without an icon, a colour and a press handler.
 */
import { View } from 'react-native';
import { KEY_COLORS } from '@/core/constants/tagColors';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { LocalTag } from './LocalTag';
import { Tag } from './Tag';

const row = [
  Common.cardContainer,
  { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 16, gap: INNER_CARD_SPACE.xSmall } as const,
];

/**
 * Paired with the values of `KEY_COLORS` by position, so reordering either list changes which word
 * appears in which colour.
 */
const WORDS = ['در انتظار', 'فعال', 'در حال بررسی', 'رد شده', 'معوق', 'نیمه‌کاره', 'ویژه', 'جدید'];

export const states = {
  LocalTag: () => (
    <View style={row}>
      {Object.values(KEY_COLORS).map((color, position) => (
        <LocalTag key={color} color={color} label={WORDS[position]} />
      ))}
    </View>
  ),
  Tag: () => (
    <View style={row}>
      <Tag label="پرداخت خودکار" icon="BillDirectDebit" color={Colors.primary} onPress={() => undefined} />
      <Tag label="غیرفعال" />
      <Tag label="بدهی" color={Colors.danger} />
      <Tag label="قبض آب" color={Colors.blue} />
    </View>
  ),
};
