import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bar, Press, SidewaysScroll, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { CARD_HEIGHT, CARD_WIDTH, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { Opening } from '../../frame/Opening';
import { useTileWidth } from '../../tile/useTileWidth';

const GAP = SPACE_AROUND.medium;

/** Cards side by side, from one edge of the screen to the other. */
export const Carousel = ({ children }: { children: ReactNode }) => (
  <SidewaysScroll
    bounces={false}
    // Browsers snap to the start of each child (`pagingEnabled`), phones to the interval.
    pagingEnabled
    snapToInterval={CARD_WIDTH + GAP}
    decelerationRate="fast"
    style={styles.carousel}
    contentContainerStyle={styles.cards}
  >
    {Children.map(children, (child) => child && <View style={styles.place}>{child}</View>)}
  </SidewaysScroll>
);

/** The tile after the last card, which adds a card. It fills the width that this card leaves on the screen. */
export const AddTile = ({ onPress, isOpening }: { onPress: () => void; isOpening: boolean }) => (
  <Press
    onPress={onPress}
    aria-label="اضافه کردن کارت بانکی"
    style={[styles.add, { width: 2 * useTileWidth() - CARD_WIDTH }]}
  >
    {isOpening ? <Opening /> : <Svg name="AddCard" size={32} color={Colors.lightDark} />}
  </Press>
);

const Placeholder = () => (
  <View style={[Common.shadow, styles.placeholder]}>
    <Bar width={64} height={16} />
    <Bar width={192} height={16} style={styles.number} />
    <View style={Common.rowDirection}>
      <Bar width={80} height={10} />
      <Bar width={80} height={10} />
    </View>
  </View>
);

export const CardWidgetSkeleton = () => (
  <View style={[styles.carousel, styles.cards, styles.still]}>
    <Placeholder />
    <Placeholder />
  </View>
);

const styles = StyleSheet.create({
  // The cards' shadows reach a little beyond the widget.
  carousel: { marginHorizontal: -GAP, marginBottom: -2 * GAP },
  cards: { paddingEnd: GAP, paddingBottom: 2 * GAP },
  place: { paddingStart: GAP },
  still: { flexDirection: 'row', overflow: 'hidden' },
  add: {
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    backgroundColor: '#e4e4e4',
  },
  placeholder: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    gap: 10,
    marginStart: GAP,
    padding: GAP,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  number: { marginTop: 20 },
});
