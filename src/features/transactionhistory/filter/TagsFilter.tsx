/*
 * Lets tags be switched on and off, and draws selected tags as a strip. `TagsFilter` remembers the
 * keys of the chosen tags, not the records, and `among` looks the records up in `tags` whenever a
 * callback or the limit check needs them. A press reports the new selection through `onSelectTag`
 * at once, while `onPress` gets it only from the button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components';
import type { Tag as TagRecord } from '@/core/types/transaction';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { Tag } from '../tags/Tag';
import { checkTagLimitation } from '../tags/tagLimit';

interface Props<Item> {
  tags?: readonly Item[];
  /** The tags that are selected at the start. */
  initial?: readonly Item[];
  /** False: only one tag can be selected. */
  multiple?: boolean;
  /** Shows the button "انتخاب", which passes at most three tags to `onPress`. */
  button?: boolean;
  onPress?: (selected: Item[]) => void;
  /** Called after every press on a tag. */
  onSelectTag?: (selected: Item[]) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Combines both parts, so tags that share only an id or only a name stay distinct: id 7 and name
 * "a" give "7 a".
 */
const keyOf = ({ id, name }: TagRecord) => `${id} ${name}`;

/** A list of tags that can be selected. */
export const TagsFilter = <Item extends TagRecord>({
  tags = [],
  initial = [],
  multiple = true,
  button = true,
  onPress,
  onSelectTag,
  style,
}: Props<Item>) => {
  // `initial` is read on the first render only. To start again from other tags, the component has
  // to be mounted anew.
  const [chosen, setChosen] = useState<readonly string[]>(() => initial.map(keyOf));
  // The result has the order of `tags`, not the order of the presses, and a key without a tag in
  // the list is dropped. The records are copies marked as selected; those in `tags` stay
  // unchanged.
  const among = (keys: readonly string[]) =>
    tags.filter((tag) => keys.includes(keyOf(tag))).map((tag) => ({ ...tag, selected: true }));

  // With a and b chosen, a press on a leaves b, and a press on c gives a, b and c. If `multiple`
  // is false, the pressed tag replaces the earlier one, and a second press leaves it selected.
  const toggle = (key: string) => {
    const others = multiple ? chosen.filter((other) => other !== key) : [];
    const next = multiple && chosen.includes(key) ? others : [...others, key];
    setChosen(next);
    // Takes `next`, because `chosen` keeps its old value until the next render.
    onSelectTag?.(among(next));
  };

  return (
    <View style={[styles.picker, style]}>
      <View style={styles.chips}>
        {tags.map((tag) => (
          <Tag
            key={keyOf(tag)}
            label={tag.name}
            color={tag.color}
            selectable
            selected={chosen.includes(keyOf(tag))}
            onPress={() => toggle(keyOf(tag))}
          />
        ))}
      </View>
      {button && (
        <Button
          buttonLabel="انتخاب"
          checkValidation={() => checkTagLimitation(among(chosen))}
          onSubmit={() => onPress?.(among(chosen))}
        />
      )}
    </View>
  );
};

/** The selected tags inside a field, on one line that fades out at its end. */
export const TagStrip = ({ tags }: { tags: readonly TagRecord[] }) => (
  <View style={styles.strip}>
    {tags.map((tag) => (
      <Tag key={keyOf(tag)} label={tag.name} color={tag.color} deletable pressable={false} style={styles.inStrip} />
    ))}
    <LinearGradient
      colors={[Colors.background, `${Colors.background}00`]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.fade}
    />
  </View>
);

/**
 * `fade` lies over the strip's logical end, while its gradient is opaque at the physical left. The
 * two sides agree in a right-to-left layout, so change them together.
 */
const styles = StyleSheet.create({
  picker: { gap: SPACE_AROUND.large },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
  strip: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xxSmall, overflow: 'hidden' },
  inStrip: { alignSelf: 'center' },
  fade: { position: 'absolute', top: 0, bottom: 0, end: 0, width: SPACE_AROUND.large, pointerEvents: 'none' },
});
