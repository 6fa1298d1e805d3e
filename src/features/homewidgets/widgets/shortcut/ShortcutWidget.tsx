/*
 * Lays out the shortcuts from the widgets' default configuration in the store as a grid of cells,
 * each with a logo and a label. A press dispatches `onShortcutPress` with the type of the
 * shortcut. While the configuration has no shortcuts, four cells of grey bars hold their place.
 */
import { StyleSheet, View } from 'react-native';
import { Bar, CustomText, Press, ServerIcon } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { WidgetLayout } from '../../frame/WidgetLayout';
import { onShortcutPress } from './onShortcutPress';

interface Choice {
  label?: string;
  type?: string;
  /** SVG markup. */
  logo?: string | null;
}

/**
 * Used when the markup states no width, or one that can't be used.
 */
const USUAL_LOGO = 32;
const LARGEST_LOGO = 54;

/** The size that the SVG itself states, limited to that of a cell. */
const sizeOf = (logo: Choice['logo']) => {
  // Only the opening `svg` tag is searched, so the width of a shape inside doesn't count. The
  // space required before `width` keeps `stroke-width` from matching.
  const stated = /<svg\b[^>]*?\swidth=["']([\d.]+)(?:px)?["']/.exec(logo ?? '')?.[1];
  // A width of "24" gives 24, and "120px" is limited to 54. "100%" doesn't match, so
  // `Number(undefined)` is NaN and the usual 32 is taken, as it also is for a width of 0.
  return Math.min(Number(stated) || USUAL_LOGO, LARGEST_LOGO);
};

/**
 * Serves as both content and skeleton, so it takes no props and reads what it needs from the
 * store.
 */
const Shortcuts = () => {
  const dispatch = useAppDispatch();
  const defaultConfig = useAppSelector((state) => state.widgets.defaultConfig.shortcut);
  const choices = recordsIn(defaultConfig?.availableChoices as Choice[] | undefined);
  return (
    <View style={[Common.cardContainer, styles.card]}>
      {choices.map(({ label, type, logo }, index) => (
        <Press key={index} onPress={() => dispatch(onShortcutPress(type))} style={styles.cell}>
          <ServerIcon value={logo} size={sizeOf(logo)} />
          <CustomText textMessage={label} fontSize={FontSize.xxSmall} centred />
        </Press>
      ))}
      {choices.length === 0 &&
        [0, 1, 2, 3].map((index) => (
          <View key={index} style={styles.cell}>
            <Bar width={54} height={34} />
            <Bar width={54} height={14} />
          </View>
        ))}
    </View>
  );
};

/**
 * The bank's shortcuts to services, four in a row. They come with the list of widgets, so they are there before the
 * widget's own data.
 */
export const ShortcutWidget = () => (
  <WidgetLayout type={WIDGETS_TYPES.SHORTCUT} Content={Shortcuts} Skeleton={Shortcuts} />
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: INNER_CARD_SPACE.xSmall },
  cell: {
    width: '25%',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.small,
    paddingVertical: INNER_CARD_SPACE.xSmall,
    borderRadius: ROUND.small,
  },
});
