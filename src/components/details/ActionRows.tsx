/*
 * Draws a list of actions as pressable rows in a rounded box, with a divider before each row but
 * the first. Every row has the title with an optional note at its start, and an optional number
 * and an icon at its end. The notes, numbers and presses are left to functions of the caller,
 * which get the item itself. Each row is also wrapped in a step of the tour, under the item's own
 * element name.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { iconOf, type ActionItem, type ActionValues } from '@/components/actions/ActionItem';
import { Divider } from '@/components/divider/Divider';
import { Svg } from '@/components/icon/Svg';
import { Row } from '@/components/rows/Row';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { DISABLE_OPACITY, INNER_CARD_SPACE, SIXTEEN_X, SPACE_AROUND } from '@/theme/sizes';

/**
 * The parts of an action that a row needs. The component is generic over it, so the caller's
 * functions get their own, fuller type of item back.
 */
type Item = Pick<ActionItem, 'title' | 'icon' | 'toggleIcon' | 'toggleValue' | 'disabled' | 'tourGuideElementName'>;

interface Props<Action extends Item> {
  /**
   * Rows are keyed by their position, so state inside a row stays with the place and not with the
   * action if the order changes.
   */
  items: readonly Action[];
  /** The values that the items refer to by name. */
  values: ActionValues;
  onPress: (item: Action) => void;
  /** A note after the title. */
  noteOf?: (item: Action) => string | undefined;
  /** A number at the end of the row, before the icon. */
  numberOf?: (item: Action) => string | undefined;
  /**
   * Shared by the steps of all rows; the items tell them apart by `tourGuideElementName`.
   */
  tourKey?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied to each row after the basic row style, so it can override the height or padding. The
   * opacity of a disabled item comes later still and wins.
   */
  rowStyle?: StyleProp<ViewStyle>;
}

/** Actions one below the other, in one box. */
export const ActionRows = <Action extends Item>({
  items,
  values,
  onPress,
  noteOf,
  numberOf,
  tourKey,
  style,
  rowStyle,
}: Props<Action>) => (
  <View style={[styles.box, style]}>
    {items.map((item, index) => {
      // Worked out at each render, so an icon that depends on `values` follows them.
      const icon = iconOf(item, values);
      // Without `numberOf`, or if it returns undefined, the row ends with the icon alone.
      const number = numberOf?.(item);
      return (
        <Fragment key={index}>
          {index > 0 && <Divider left={SIXTEEN_X.first} backgroundColor="transparent" />}
          <TourGuideAuxiliaryStep elementName={item.tourGuideElementName} tourKey={tourKey}>
            <Row
              onPress={() => onPress(item)}
              end={
                <>
                  {number && (
                    <CustomText
                      textMessage={number}
                      fontFamily={IranSans.medium}
                      fontSize={FontSize.xSmall}
                      writingDirection="ltr"
                    />
                  )}
                  {icon && <Svg name={icon} size={20} color={Colors.dark} />}
                </>
              }
              style={[styles.row, rowStyle, item.disabled && styles.disabled]}
            >
              <CustomText {...SmallPrint} textMessage={[item.title, noteOf?.(item)].filter(Boolean).join(' ')} />
            </Row>
          </TourGuideAuxiliaryStep>
        </Fragment>
      );
    })}
  </View>
);

/**
 * The rows are transparent so that the box's background shows through and its rounded corners
 * aren't covered.
 */
const styles = StyleSheet.create({
  box: { borderRadius: SPACE_AROUND.medium, backgroundColor: Colors.background },
  row: { minHeight: 52, paddingVertical: INNER_CARD_SPACE.xSmall, backgroundColor: 'transparent' },
  disabled: { opacity: DISABLE_OPACITY },
});
