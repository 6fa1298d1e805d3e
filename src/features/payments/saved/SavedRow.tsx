import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Bar, BarLine, DirectDebitIcon, EditButton, GreenTitle, Press } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SKELETON_TEXT_WIDTH } from '@/theme/sizes';
import type { SavedContact } from '../types';

/** What a row shows besides the title. */
export interface SavedLook {
  icon?: string;
  source?: ImageSourcePropType;
  subtitle?: string;
  /** Shown in place of the subtitle: a number plate, for example. */
  customSubtitle?: ReactNode;
}

interface Props {
  item: SavedContact;
  look: SavedLook;
  onPress: () => void;
  onMore: () => void;
}

export const SavedRow = ({ item, look, onPress, onMore }: Props) => {
  const title = item.title || item.number;
  return (
    <View style={styles.row}>
      <Press onPress={onPress} style={styles.main}>
        <GreenTitle
          {...look}
          title={title}
          titleColor={Colors.dark}
          iconColor={Colors.primary}
          iconSize={24}
          maxlimitTitle={30}
          style={styles.title}
          textStyle={styles.main}
        />
      </Press>
      {item.billInquiry && <DirectDebitIcon permission={PERMISSION_KEYS.BILL_INQUIRY} />}
      <EditButton isButton accessibilityLabel={`گزینه‌های ${title}`} onPress={onMore} style={styles.more} />
    </View>
  );
};

export const SavedRowSkeleton = () => (
  <View style={styles.row}>
    <Bar width={32} height={32} radius={16} />
    <View>
      <BarLine start={[SKELETON_TEXT_WIDTH.small, FontSize.small]} />
      <BarLine start={[SKELETON_TEXT_WIDTH.medium, FontSize.xSmall]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingVertical: INNER_CARD_SPACE.medium,
  },
  main: { flex: 1 },
  title: { gap: INNER_CARD_SPACE.xxSmall },
  more: { minHeight: 32 },
});
