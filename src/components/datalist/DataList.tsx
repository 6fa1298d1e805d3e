/*
 * Draws a menu from an array of plain row objects, either as one block with dividers or as
 * separate cards. Each row passes through a permission check and a tour step before `Row` lays out
 * its texts and, at the end, its template and icon. A press goes to the row's own `method` and
 * then to the list's `onPress`, both with the same row object. The list keeps no state, so what it
 * shows follows from its props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { Divider } from '@/components/divider/Divider';
import { ServerIcon } from '@/components/icon/ServerIcon';
import type { IconValue } from '@/components/icon/types';
import { Row } from '@/components/rows/Row';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import type { Id } from '@/core/types/common';
import type { PermissionKeys } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { DISABLE_OPACITY, SIXTEEN_X, SPACE_AROUND } from '@/theme/sizes';

/** A row of the menu. The callbacks get the whole row back, including fields that the screen has added to it. */
export interface DataListRow {
  /**
   * Serves as the React key. Rows without one are keyed by their index, so give an id to rows that
   * can be reordered or removed, or a row's state may pass to its neighbour.
   */
  id?: Id;
  title?: ReactNode;
  /**
   * A string gets the list's font and colour; any other node is drawn as it is and brings its own
   * look.
   */
  subtitle?: ReactNode;
  /**
   * A string is drawn in the dark colour, any other value in the light one.
   */
  icon?: IconValue;
  /** Shown before the icon: a switch, an amount. */
  template?: ReactNode;
  /**
   * A customer without this permission doesn't see the row, in contrast to `disable`, which leaves
   * it visible but dimmed.
   */
  permission?: PermissionKeys;
  tourGuideElement?: string;
  disable?: boolean;
  /** See `Press`. */
  final?: boolean;
  /**
   * Written as a method, not as a function property, because TypeScript then also accepts a
   * callback whose parameter is a narrower row type.
   */
  method?(row: DataListRow): void;
}

interface Props<Item extends DataListRow> {
  data?: readonly Item[];
  /** Called after the row's own `method`. */
  onPress?: (row: Item) => void;
  /**
   * Colours the block as a whole, or each card if `separate` is set.
   */
  backgroundColor?: string;
  /**
   * Has no effect with `separate`, as cards have no dividers.
   */
  dividerColor?: string;
  /** Shows each row as a separate card. */
  separate?: boolean;
  style?: StyleProp<ViewStyle>;
  titleFontSize?: number;
  subTitleFontSize?: number;
  iconSize?: number;
  /** The flex values of a row's two parts: the texts, and `template` with the icon. */
  firstSection?: number;
  /**
   * Applies only to rows with a `template` or an icon, since others have no second part.
   */
  secondSection?: number;
  tourKey?: string;
}

/**
 * An empty string gives `false`, which React skips, so no empty text element takes up a line. The
 * check is for strings only: a number, for example, is returned without the given look.
 */
const textOr = (content: ReactNode, look: { fontFamily: string; fontSize: number; color: string }) =>
  typeof content === 'string' ? !!content && <CustomText textMessage={content} {...look} /> : content;

/** A menu of a few options or actions. */
export const DataList = <Item extends DataListRow>({
  data = [],
  onPress,
  backgroundColor = Colors.background,
  dividerColor = Colors.background,
  separate = false,
  style,
  titleFontSize = FontSize.xSmall,
  subTitleFontSize = FontSize.xSmall,
  iconSize = 20,
  firstSection = 3,
  secondSection = 1,
  tourKey,
}: Props<Item>) => (
  <View style={[!separate && [styles.box, { backgroundColor }], style]}>
    {data.map((row, index) => {
      const { id, title, subtitle, icon, template, permission, tourGuideElement, disable, final } = row;
      // Doesn't look at `disable` itself; that is passed to `Row`, which has to hold back the
      // press.
      const press = () => {
        row.method?.(row);
        onPress?.(row);
      };
      // The divider sits inside the permission check, so a hidden row takes its divider with it.
      // Three rows in one block have dividers after indexes 0 and 1, none after 2.
      return (
        <IsAllowed key={id ?? index} mustHave={permission}>
          <TourGuideAuxiliaryStep
            elementName={tourGuideElement}
            tourKey={tourKey}
            tooltipBottomOffset={SPACE_AROUND.xLarge}
          >
            <Row
              testID={String(index)}
              onPress={row.method || onPress ? press : undefined}
              disabled={disable}
              final={final}
              linesShare={firstSection}
              end={
                !!(template || icon) && (
                  <View style={[styles.end, { flex: secondSection }]}>
                    {template}
                    {!!icon && (
                      <ServerIcon
                        value={icon}
                        size={iconSize}
                        color={typeof icon === 'string' ? Colors.dark : Colors.light}
                      />
                    )}
                  </View>
                )
              }
              style={[
                styles.row,
                separate ? [styles.tile, { backgroundColor }] : styles.plain,
                disable && styles.disabled,
              ]}
            >
              {textOr(title, { fontFamily: VazirFont.bold, fontSize: titleFontSize, color: Colors.dark })}
              {textOr(subtitle, { fontFamily: VazirFont.thin, fontSize: subTitleFontSize, color: Colors.lightDark })}
            </Row>
          </TourGuideAuxiliaryStep>
          {!separate && index < data.length - 1 && <Divider left={SIXTEEN_X.first} backgroundColor={dividerColor} />}
        </IsAllowed>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: SPACE_AROUND.medium },
  row: { padding: SPACE_AROUND.medium },
  plain: { backgroundColor: 'transparent' },
  tile: { borderRadius: SPACE_AROUND.medium, marginBottom: SPACE_AROUND.small },
  disabled: { opacity: DISABLE_OPACITY },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SPACE_AROUND.xSmall },
});
