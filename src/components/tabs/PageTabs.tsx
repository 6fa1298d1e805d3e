/*
 * Draws a row of equally wide tabs with a line under the open one. The open tab comes from the
 * caller: a press reports a place, and the text and the line change only when that place comes
 * back as `index`. The row's measured width goes to TabLine, which would otherwise divide the
 * width of the window.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { TabLine } from './TabLine';

interface Props {
  /** In order from the right edge. */
  tabs: readonly { key: string; title: string }[];
  index: number;
  /**
   * Called only for a tab that isn't open; pressing the open one does nothing.
   */
  onIndexChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A tab bar inside a page, which keeps the index in its state and renders the selected tab's contents below. For tabs
 * between screens use `TopTabs`.
 */
export const PageTabs = ({ tabs, index, onIndexChange, style }: Props) => {
  // Stays 0 until the first layout, so the line has no width until then. At 360 with two tabs it
  // becomes 180 wide, and index 1 moves it by -180.
  const [width, setWidth] = useState(0);
  return (
    <View style={[styles.bar, style]}>
      <View role="tablist" style={styles.tabs} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {tabs.map(({ key, title }, place) => {
          const isOpen = place === index;
          return (
            <Press
              key={key}
              role="tab"
              aria-selected={isOpen}
              onPress={() => !isOpen && onIndexChange(place)}
              style={styles.tab}
            >
              <CustomText
                textMessage={title}
                color={isOpen ? Colors.primary : Colors.dark}
                fontFamily={isOpen ? VazirFont.bold : VazirFont.medium}
                fontSize={FontSize.small}
                centred
              />
            </Press>
          );
        })}
      </View>
      <View>
        <TabLine index={index} count={tabs.length} rowWidth={width} style={styles.mark} />
      </View>
    </View>
  );
};

/**
 * The line's parent has no height of its own, because the line is positioned absolutely. With
 * `bottom: -1`, the line of height 2 lies half above and half below the lower end of the tabs.
 */
const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    backgroundColor: Colors.light,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
  },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 48, padding: SPACE_AROUND.xSmall, alignItems: 'center', justifyContent: 'center' },
  mark: { bottom: -1 },
});
