import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput } from '@/components';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useAppSelector } from '@/core/statestore/store';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { NewTag } from './useTransactionTags';
import { TagColors } from './TagColors';

type InputProps = Pick<
  ComponentProps<typeof CommonInput>,
  'label' | 'placeholder' | 'icon' | 'inputStyle' | 'keyboardType' | 'validation' | 'showErrorMessage'
>;

interface Props extends InputProps {
  onChangeTag: (tag: NewTag) => void;
}

const LONGEST_NAME = 20;

/** The form for the name and colour of a new tag. */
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
      <TagColors chosen={tag.color} onChoose={(color) => change({ color })} />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.xSmall },
  input: { fontFamily: VazirFont.thin, fontSize: FontSize.small },
});
