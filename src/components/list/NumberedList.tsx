/*
 * Draws a title above a scroll view with one row for each string, its number first and then its
 * text. The title stands outside the scroll view, so it stays in place while the rows move.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title: string;
  /**
   * Each string is also its row's React key, so no two may be equal. The numbers come from the
   * order alone: the item at index 0 gets 1.
   */
  items: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** Rules or steps under a heading, numbered from 1. */
export const NumberedList = ({ title, items, style }: Props) => (
  <View style={[styles.box, style]}>
    <CustomText textMessage={title} centred />
    <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
      {items.map((item, i) => (
        <View key={item} style={styles.row}>
          <CustomText
            textMessage={` .${i + 1}`}
            writingDirection="ltr"
            fontSize={FontSize.xSmall}
            style={styles.number}
            textStyle={styles.words}
          />
          <CustomText {...SmallPrint} textMessage={item} style={styles.item} textStyle={styles.words} />
        </View>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  box: { flexShrink: 1, gap: SPACE_AROUND.medium },
  row: { flexDirection: 'row', marginBottom: SPACE_AROUND.small },
  number: { minWidth: 20 },
  item: { flex: 1 },
  words: { lineHeight: 22 },
});
