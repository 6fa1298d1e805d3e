/*
 * Shows a merchant's club points in a carousel, one slide for each entry in the list, and a single
 * placeholder slide when the list is empty. The number of entries also chooses the icon and
 * heading, which are the same on every slide. Pressing a slide calls `onWidgetPress` and doesn't
 * use its result.
 */
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { Slide, TileCarousel, TileSkeleton } from '../../tile/Tile';
import { TileNumber, TileText } from '../../tile/TileText';

/**
 * The list itself and both fields of an entry may be null.
 */
interface MerchantPoints {
  userPointList?: { value?: number | null; title?: string | null }[] | null;
}

const SUPPORTER = { icon: 'Support', title: 'پشتیبان' } as const;
const MERCHANT = { icon: 'Pos', title: 'پذیرنده' } as const;
/**
 * It has the form of a normal entry, so the empty state goes through the same `renderItem`. Its
 * null value is given to `getMoney` like any other.
 */
const NO_POINTS = [{ value: null, title: 'هنوز امتیازی ندارید' }];

/**
 * Shared by the heading and the title of the points, so that the amount between them stands out.
 */
const faint = { color: Colors.lightDark, fontFamily: VazirFont.thin };

export const PosClubTemplate = ({ data, onWidgetPress }: WidgetContent<MerchantPoints>) => {
  const points = recordsIn(data.userPointList);
  // Exactly one entry gives the supporter's heading. With 0 or 2 entries it is the merchant's
  // heading, and the slide gets the larger bottom padding of `withDots`.
  const isAlone = points.length === 1;
  const heading = isAlone ? SUPPORTER : MERCHANT;
  return (
    <TileCarousel
      haveDots
      items={points.length > 0 ? points : NO_POINTS}
      renderItem={({ value, title }) => (
        <Slide onPress={() => void onWidgetPress()} style={[styles.slide, !isAlone && styles.withDots]}>
          <View style={styles.group}>
            <Svg name={heading.icon} size={25} color={Colors.dark} />
            <TileText textMessage={heading.title} fontSize={FontSize.xxSmall} {...faint} />
          </View>
          <View style={styles.group}>
            <TileNumber
              text={getMoney(value)}
              color={Colors.primary}
              fontFamily={IranSans.bold}
              fontSize={FontSize.xLarge}
            />
            <TileText textMessage={title ?? ''} {...faint} />
          </View>
          <Svg name="Quendal" width={53} height={14} color={Colors.shadow} />
        </Slide>
      )}
    />
  );
};

/** A merchant's points in the loyalty club of the card terminals' manufacturer. */
export const PosClub = () => (
  <WidgetLayout type={WIDGETS_TYPES.POS_CLUB} Content={PosClubTemplate} Skeleton={TileSkeleton} />
);

const styles = StyleSheet.create({
  slide: { justifyContent: 'space-between', paddingVertical: INNER_CARD_SPACE.large },
  withDots: { paddingBottom: INNER_CARD_SPACE.xLarge },
  group: { alignItems: 'center' },
});
