/*
 * Shows categories in a row that scrolls sideways and lets the customer choose one or none. A
 * press goes through `choose`, which stores a changed copy of the list and then reports the result
 * to the caller. The caller's list is never changed; it serves as the starting point and, by its
 * identity, as the sign to start afresh.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { Markup } from '@/components/icon/Markup';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { SidewaysScroll } from '@/components/sideways/SidewaysScroll';
import { CustomText } from '@/components/text/CustomText';
import { showToast } from '@/core/toast';
import type { PermissionKey } from '@/core/constants/permissions';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

export interface FilterCategory {
  /**
   * Serves as the React key; a press finds its category by `value`.
   */
  id: string | number;
  value: string;
  title: string;
  /** The name of an icon; with `xmlSvg`, SVG markup. */
  icon: string;
  /** The customer needs one of these to see the category. */
  permissions?: readonly PermissionKey[] | null;
  disabled?: boolean;
  selected?: boolean;
}

interface Props {
  /**
   * The categories with their initial selection. Presses change the component's own copy, until a new list is passed.
   */
  data: readonly FilterCategory[];
  /** Called with the value of the selected category, or null, and the title of the one that was pressed. */
  onPress?: (selected: { type: string | null }, pressed: { type: string }) => void;
  xmlSvg?: boolean;
  style?: StyleProp<ViewStyle>;
}

const ICON = 28;

/** Categories to filter by, at most one at a time. */
export const FilterMenu = ({ data, onPress, xmlSvg = false, style }: Props) => {
  // The copy is stored with the list it was made from, so that a stale copy can be recognised.
  const [held, setHeld] = useState({ data, categories: data });
  // A new list counts in the very render that brings it, without an effect. The comparison is by
  // identity: a caller that builds the array anew on each of its renders also resets the choice
  // each time.
  const categories = held.data === data ? held.categories : data;

  const choose = ({ disabled, value, title }: FilterCategory) => {
    // A disabled category can still be pressed, so that the customer learns why nothing happens.
    if (disabled) {
      return showToast('دسته‌بندی غیرفعال', 'این دسته‌بندی در حال حاضر غیرفعال است. لطفا دسته دیگری را انتخاب کنید.');
    }
    const pressed = categories.findIndex((category) => category.value === value);
    // Whatever isn't at the pressed position is cleared, and the pressed one is flipped. With A
    // selected, a press on B gives A false and B true; another press on B leaves none selected.
    const next = categories.map((category, position) => ({
      ...category,
      selected: position === pressed && !category.selected,
    }));
    setHeld({ data, categories: next });
    // Reads `next`, because `categories` still holds the state from before the press.
    onPress?.({ type: next[pressed]?.selected ? value : null }, { type: title });
  };

  return (
    <View style={style}>
      <SidewaysScroll>
        {categories.map((category) => {
          const { id, title, icon, permissions, disabled, selected = false } = category;
          // Disabled goes before selected, and the line under the title follows the same rule.
          const color = disabled ? Colors.shadow : selected ? Colors.button : Colors.lightDark;
          // An empty list of permissions is passed on as undefined, so it sets no condition, just
          // like null.
          return (
            <IsAllowed key={id} mustHave={permissions?.length ? permissions : undefined} some>
              <Press
                role="checkbox"
                aria-checked={selected}
                aria-label={title}
                onPress={() => choose(category)}
                style={styles.category}
              >
                {xmlSvg ? (
                  <Markup source={icon} width={ICON} height={ICON} fill="none" stroke={color} />
                ) : (
                  <Svg name={icon} size={ICON} fill="none" stroke={color} />
                )}
                <CustomText textMessage={title} color={color} />
                <View style={[styles.line, selected && !disabled && styles.selected]} />
              </Press>
            </IsAllowed>
          );
        })}
      </SidewaysScroll>
    </View>
  );
};

/**
 * `line` takes up its height even without a colour, so the row doesn't move when the choice
 * changes.
 */
const styles = StyleSheet.create({
  line: { height: 2, borderRadius: 1, alignSelf: 'stretch' },
  selected: { backgroundColor: Colors.button },
  category: {
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
    paddingHorizontal: SPACE_AROUND.medium + INNER_CARD_SPACE.xxxSmall,
  },
});
