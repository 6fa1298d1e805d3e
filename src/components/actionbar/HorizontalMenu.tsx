import { useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { iconOf, runAction, valueOf, type ActionItem, type ActionValues } from '@/components/actions/ActionItem';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { DashDivider } from '@/components/divider/DashDivider';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { SidewaysScroll } from '@/components/sideways/SidewaysScroll';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { formatClipBoardText } from '@/core/util/clipboard';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { gapFor } from './gapFor';

export interface MenuItem extends ActionItem<[MenuItem]> {
  /** Copies the number that `value` names, with its owner and the bank's website. */
  type?: 'copy';
}

interface Props extends ActionValues {
  menus: readonly MenuItem[];
  color?: string;
  /** The space around each item. */
  padding?: number;
  /** The space before the first item. */
  marginLeft?: number;
  dashDivider?: boolean;
  /** False: the row doesn't scroll, and the items wrap into further rows. */
  scrollView?: boolean;
  /** The number of items in each row, all equally wide, when the items wrap. */
  columns?: number;
  bounces?: boolean;
  scrollViewRef?: RefObject<ScrollView | null>;
  tourKey?: string;
  /** Added to a copied number as further lines. */
  owner?: string;
  siteName?: string;
}

/**
 * The actions for an account or a card, side by side. Any other property is a value to which the items can refer by its
 * name, such as the card's number.
 */
export const HorizontalMenu = ({
  menus,
  color = Colors.dark,
  padding = SPACE_AROUND.medium,
  marginLeft = 0,
  dashDivider = true,
  scrollView = true,
  columns,
  bounces = true,
  scrollViewRef,
  tourKey,
  owner,
  siteName,
  ...values
}: Props) => {
  const [room, setRoom] = useState(Infinity);
  const [widths, setWidths] = useState<Partial<Record<number, number>>>({});
  const measure = (index: number, width: number) => setWidths((known) => ({ ...known, [index]: width }));
  const gap = gapFor(
    menus.flatMap((_, index) => widths[index] ?? []),
    padding,
    room - marginLeft,
  );

  const pressOf = (item: MenuItem) => {
    if (item.type !== 'copy') return () => runAction(item, undefined, item);
    const number = valueOf(item, values);
    return number === undefined ? undefined : () => runAction(item, formatClipBoardText(number, owner, siteName), item);
  };

  const inColumn = (item: ReactNode) => (columns ? <View style={{ width: `${100 / columns}%` }}>{item}</View> : item);

  const items = menus.map((item, index) => (
    <IsAllowed key={item.title} mustHave={item.permission} some={item.some}>
      {inColumn(
        <TourGuideAuxiliaryStep elementName={item.tourGuideElementName} tourKey={tourKey}>
          <Press
            onPress={pressOf(item)}
            style={[
              styles.item,
              scrollView ? { paddingHorizontal: padding } : { padding },
              !!columns && styles.inColumn,
            ]}
            onLayout={scrollView ? ({ nativeEvent }) => measure(index, nativeEvent.layout.width) : undefined}
          >
            <Svg name={iconOf(item, values)} width={18} height={20} color={color} />
            <CustomText textMessage={item.title} color={color} fontSize={FontSize.xxSmall} centred />
            {item.disabled && <View style={[Common.disabled, styles.untouched]} />}
          </Press>
        </TourGuideAuxiliaryStep>,
      )}
    </IsAllowed>
  ));

  return (
    <View>
      {dashDivider && <DashDivider />}
      {scrollView ? (
        <SidewaysScroll
          ref={scrollViewRef}
          bounces={bounces}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
          contentContainerStyle={[
            styles.row,
            { paddingStart: marginLeft, gap },
            room === Infinity && styles.unmeasured,
          ]}
        >
          {items}
        </SidewaysScroll>
      ) : (
        <View style={styles.rows}>{items}</View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { minHeight: 60, minWidth: 44, alignItems: 'center', justifyContent: 'center', gap: INNER_CARD_SPACE.xxSmall },
  // Top-aligned, so that the icons stay in one line when a title takes two.
  inColumn: { justifyContent: 'flex-start', paddingTop: INNER_CARD_SPACE.xSmall },
  row: { flexGrow: 1, justifyContent: 'space-evenly' },
  // Otherwise the items would jump to their places.
  unmeasured: { opacity: 0 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
});
