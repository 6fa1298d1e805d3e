/*
 * Draws rows inside a card with a shadow, with a divider between neighbours and an optional header
 * on top. The keys are worked out for the whole list first, and then each row is wrapped in a tour
 * step that takes its settings from the row itself.
 */
import { Fragment, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Divider } from '@/components/divider/Divider';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { drawPart, type ListPart } from './drawPart';
import { keysById } from './keys';

interface Props<Row> {
  /**
   * Null, undefined and an empty array all draw nothing, not even the header.
   */
  data?: readonly Row[] | null;
  itemTemplate: ComponentType<{ item: Row; index: number }>;
  ListHeaderComponent?: ListPart;
  /** Where the lines between the rows begin. */
  left?: number;
  /**
   * Applies to the inner card, whereas `wrapperStyle` applies to the outer view with the shadow.
   */
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * Optional fields that a row may carry besides its own data. A row without them gets no element
 * name and the card's medium radius.
 */
interface TourZone {
  tourGuideElementName?: string;
  borderRadius?: number;
}

/** A card with a few rows, all of them rendered at once, for a page that scrolls. Without rows there is no card. */
export const CommonList = <Row extends object>({
  data,
  itemTemplate: Item,
  ListHeaderComponent,
  left,
  style,
  wrapperStyle,
}: Props<Row>) => {
  if (!data?.length) return null;
  // Matched to the rows by position, so the keys must stay in the order of `data`.
  const keys = keysById(data);
  return (
    <View style={[Common.shadow, styles.wrapper, wrapperStyle]}>
      <View style={[styles.card, !ListHeaderComponent && styles.headless, style]}>
        {drawPart(ListHeaderComponent)}
        {data.map((item, index) => {
          const { tourGuideElementName, borderRadius = ROUND.medium }: TourZone = item;
          return (
            <Fragment key={keys[index]}>
              {index > 0 && <Divider left={left} style={styles.divider} />}
              <TourGuideAuxiliaryStep elementName={tourGuideElementName} borderRadius={borderRadius}>
                <Item item={item} index={index} />
              </TourGuideAuxiliaryStep>
            </Fragment>
          );
        })}
      </View>
    </View>
  );
};

/**
 * The card has no padding at its end, so rows keep their own distance there. `headless` adds the
 * space at the top that a header would otherwise fill.
 */
const styles = StyleSheet.create({
  wrapper: { borderRadius: ROUND.medium },
  card: {
    backgroundColor: Colors.light,
    borderRadius: ROUND.medium,
    paddingStart: INNER_CARD_SPACE.large,
    paddingBottom: INNER_CARD_SPACE.medium,
  },
  headless: { paddingTop: INNER_CARD_SPACE.medium },
  divider: { marginVertical: INNER_CARD_SPACE.medium },
});
