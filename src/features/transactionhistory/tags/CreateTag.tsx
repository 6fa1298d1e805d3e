import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput, Press, Svg } from '@/components';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { NewTag } from './useTransactionTags';

type InputProps = Pick<
  ComponentProps<typeof CommonInput>,
  'label' | 'placeholder' | 'icon' | 'inputStyle' | 'keyboardType' | 'validation' | 'showErrorMessage'
>;

interface Props extends InputProps {
  onChangeTag: (tag: NewTag) => void;
}

const LONGEST_NAME = 20;

/** The name and the colour of a new tag. */
export const CreateTag = ({ onChangeTag, ...input }: Props) => {
  const colors = useAppSelector((state) => state.tags.tagColors);
  const [tag, setTag] = useState<NewTag>({ name: '', color: colors[0]?.color ?? COLORS_TAG_KEYS.gray });

  const change = (changes: Partial<NewTag>) => {
    setTag({ ...tag, ...changes });
    onChangeTag({ ...tag, ...changes });
  };

  return (
    <View style={styles.form}>
      <CommonInput
        label="عنوان برچسب"
        placeholder="عنوان برچسب را وارد کنید."
        inputStyle={styles.input}
        keyboardType="default"
        {...input}
        value={tag.name ?? ''}
        maxLength={LONGEST_NAME}
        hasClose={Boolean(tag.name)}
        clear={(name) => change({ name })}
        onChangeText={(name) => change({ name })}
      />
      {colors.length > 0 && (
        <View role="radiogroup" aria-label="رنگ برچسب" style={styles.colors}>
          {colors.map(({ color, code }, index) => (
            <Press
              key={color}
              role="radio"
              aria-checked={color === tag.color}
              aria-label={`رنگ ${index + 1}`}
              onPress={() => change({ color })}
              style={styles.place}
            >
              <View style={[styles.circle, { backgroundColor: code }]}>
                {color === tag.color && (
                  <Svg name="Checked" width={10} height={10} fill={Colors.light} stroke={Colors.light} />
                )}
              </View>
            </Press>
          ))}
        </View>
      )}
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.xSmall },
  input: { fontFamily: VazirFont.thin, fontSize: FontSize.small },
  colors: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { ...centred, width: 40, height: 44 },
  circle: { ...centred, width: 24, height: 24, borderRadius: 12 },
});
