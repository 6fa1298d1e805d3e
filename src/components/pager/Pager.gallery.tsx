/*
 * Shows a `Pager` and its `Pagination` inside a page that scrolls vertically, where sideways
 * swipes and scrolling have to get along. Both share one `position`: the pager moves it, and a
 * press in the pagination goes back to the pager through `setPage`.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { Pager, type PagerHandle } from './Pager';
import { Pagination } from './Pagination';

const Page = () => {
  const [position] = useState(() => new Animated.Value(0));
  // Undefined until the pager hands over its handle after mounting, hence the `?.` below.
  const [pager, setPager] = useState<PagerHandle>();
  // Pages out of view stay rendered, so all but this one are hidden from screen readers.
  const [shown, setShown] = useState(0);
  return (
    <ScrollView tabIndex={0} style={styles.page}>
      <Pager position={position} getRef={setPager} onPageSelected={setShown}>
        {['اول', 'دوم', 'سوم'].map((name, index) => (
          <View key={name} aria-hidden={index !== shown} style={[Common.cardContainer, styles.card]}>
            <CustomText textMessage={`صفحه ${name}`} />
          </View>
        ))}
      </Pager>
      <Pagination numberOfSlides={3} position={position} onPress={(index) => pager?.setPage(index)} />
      <View style={[Common.cardContainer, styles.card]}>
        <CustomText textMessage="ادامه‌ی صفحه" />
      </View>
    </ScrollView>
  );
};

/**
 * A card of 200 and its margins leave too little of the 320 for the next card, so the page really
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { height: 320, flexGrow: 0 },
  card: { height: 200, margin: SPACE_AROUND.medium, alignItems: 'center', justifyContent: 'center' },
});

export const states = { 'in a page that scrolls': Page };
