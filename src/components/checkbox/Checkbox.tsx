/*
 * Renders a list of items as radio buttons or as consent boxes and keeps the selection itself. A
 * press on an item goes through `press`, and one on the text below goes through `flipAll`; both
 * return a new list, which `hold` stores and reports to the callbacks. The incoming `data` is only
 * the starting point, until the caller passes a different array.
 */
import { useState, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Label } from '@/components/label/Label';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { CheckMark } from './CheckMark';
import { flipAll, press, type CheckItem } from './rules';

/**
 * What a custom item receives. It has to call `onPress` itself, since no pressable element is
 * wrapped around it.
 */
export interface CheckTemplateProps<Item extends CheckItem> {
  item: Item;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
}

interface Props<Item extends CheckItem> {
  /** The items with their initial selection. Presses change the component's own copy, until a new list is passed. */
  data: readonly Item[];
  /** True for a single box that is ticked and unticked, false for a choice of exactly one item. */
  singleSelect?: boolean;
  /** Called with the selected items after a press. */
  onPress?: (selected: Item[]) => void;
  /** Called with the whole list after a press. */
  onToggleItem?: (items: Item[]) => void;
  /** Shown after the items. A press on it toggles every item. */
  text?: string;
  /**
   * Shown above the items and also used as the accessible name of their group.
   */
  label?: string;
  /**
   * Replaces the box and the name of each item; the selection logic stays here.
   */
  CustomTemplate?: ComponentType<CheckTemplateProps<Item>>;
  /**
   * Gets the item's index, counted from 0. It is used only with `CustomTemplate`, as is
   * `backgroundColor`.
   */
  boxStyle?: (position: number) => StyleProp<ViewStyle>;
  backgroundColor?: string;
  checkBoxesStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  size?: number;
  fillColor?: string;
  unfillColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * Lands on the same view as `iconStyle` and comes after it, so it wins where both set a
   * property. By default one gives the border's colour and the other its width.
   */
  innerIconStyle?: StyleProp<ViewStyle>;
}

/** A checkbox for a consent, or radio buttons for a choice of one item. */
export const Checkbox = <Item extends CheckItem>({
  data,
  singleSelect = false,
  onPress,
  onToggleItem,
  text,
  label,
  CustomTemplate,
  boxStyle,
  backgroundColor = Colors.background,
  checkBoxesStyle,
  style,
  size = 25,
  fillColor = Colors.button,
  unfillColor = Colors.light,
  iconStyle = styles.outer,
  innerIconStyle = styles.inner,
}: Props<Item>) => {
  // The selection is stored together with the list it was derived from, so that a change of list
  // can be noticed while rendering, without an effect.
  const [held, setHeld] = useState({ data, items: data });
  // Lists are compared by identity, not by content. A parent that builds a new array on each
  // render therefore resets the selection whenever it renders again, unless the array carries the
  // current selection.
  const items = held.data === data ? held.items : data;

  const hold = (next: Item[]) => {
    // Tagging the new items with the current `data` is what makes them count as valid in the next
    // render.
    setHeld({ data, items: next });
    onPress?.(next.filter((item) => item.selected));
    onToggleItem?.(next);
  };

  return (
    <View style={[styles.container, style]}>
      <Label label={label} />
      <View role={singleSelect ? undefined : 'radiogroup'} aria-label={label} style={[styles.items, checkBoxesStyle]}>
        {items.map((item, position) => {
          // `singleSelect` toggles every item, not just the pressed one, so it is meant for a list
          // of one.
          const choose = () => hold(press(items, position, singleSelect));
          if (CustomTemplate) {
            return (
              <CustomTemplate
                key={item.name}
                item={item}
                onPress={choose}
                style={boxStyle?.(position)}
                backgroundColor={backgroundColor}
              />
            );
          }
          const checked = !!item.selected;
          return (
            <Press
              key={item.name}
              role={singleSelect ? 'checkbox' : 'radio'}
              aria-checked={checked}
              aria-label={item.name}
              onPress={choose}
              style={styles.item}
            >
              <CheckMark
                {...{ checked, size, fillColor, unfillColor, iconStyle, innerIconStyle }}
                round={!singleSelect}
              />
              <CustomText textMessage={item.name} thin style={styles.name} />
            </Press>
          );
        })}
      </View>
      {text ? (
        <Press onPress={() => hold(flipAll(items))} style={styles.text}>
          <CustomText textMessage={text} thin fontSize={FontSize.small} />
        </Press>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { marginVertical: SPACE_AROUND.medium },
  items: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE_AROUND.xSmall },
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  name: { flexShrink: 1, marginHorizontal: SPACE_AROUND.xSmall },
  text: { paddingStart: SPACE_AROUND.xSmall },
  outer: { borderColor: Colors.button },
  inner: { borderWidth: 2 },
});
