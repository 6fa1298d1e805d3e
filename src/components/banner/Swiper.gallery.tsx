/*
 * Sample states for the swiper: three pages with dots, one page without them, and an empty list
 * that shows its replacement text.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Swiper } from './Swiper';

/**
 * Page width, visible width and snap distance are all this number, so one swipe moves by exactly
 * one page and the dots keep step.
 */
const WIDTH = 328;
const pages = ['اول', 'دوم', 'سوم'].map((name, id) => ({ id, name }));

const page = ({ item }: { item: { name: string } }) => (
  <View style={styles.page}>
    <CustomText textMessage={`صفحه ${item.name}`} />
  </View>
);

export const states = {
  // The pages have a light background, so the inactive dots get a colour of their own in place of
  // the default.
  pages: () => <Swiper data={pages} renderItem={page} widthSlide={WIDTH} snapToInterval={WIDTH} dots={Colors.shadow} />,
  'a single page': () => (
    <Swiper data={pages.slice(0, 1)} renderItem={page} widthSlide={WIDTH} snapToInterval={WIDTH} />
  ),
  empty: () => (
    <Swiper data={[]} renderItem={page} ListEmptyComponent={<CustomText textMessage="هنوز پایانه‌ای ندارید" />} />
  ),
};

const styles = StyleSheet.create({
  page: { width: WIDTH, height: 120, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.light },
});
