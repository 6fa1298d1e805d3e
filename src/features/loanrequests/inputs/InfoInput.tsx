/*
 * Shows a label beside a fixed value: text, or a preview of files if the view mode is IMAGE or
 * FILE. It reads the default value and ignores any entry, which suits the fields that
 * updateParameters turns into INFO, as their result is put there.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components';
import { hasNumber } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { IranSans, SmallPrint, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { ImagePreview } from '../uploads/ImagePreview';
import type { InputProps } from './types';

const WEIGHTS = new Map<unknown, keyof typeof VazirFont>([
  ['BOLD', 'bold'],
  ['REGULAR', 'medium'],
  ['THIN', 'thin'],
]);

/**
 * Text with a number takes IranSans and other text VazirFont, in the weight of the view mode. So
 * "12 ماه" with BOLD is IranSans bold. A mode without a weight, such as TEXT, gets IranSans medium
 * whatever the text holds.
 */
function checkFontBasedOnView(text: string, viewMode: unknown) {
  const weight = WEIGHTS.get(viewMode);
  return weight ? (hasNumber(text) ? IranSans : VazirFont)[weight] : IranSans.medium;
}

export const InfoInput = ({ parameter: { label, viewMode, defaultValue } }: InputProps) => {
  const text = String(defaultValue?.text ?? '');
  return (
    <View style={styles.row}>
      <CustomText {...SmallPrint} textMessage={label ?? ''} color={Colors.lightDark} style={styles.label} />
      <View style={styles.value}>
        {viewMode === 'IMAGE' || viewMode === 'FILE' ? (
          <ImagePreview files={defaultValue?.value} label={label ?? ''} />
        ) : (
          <CustomText textMessage={text} fontFamily={checkFontBasedOnView(text, viewMode)} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  label: { flex: 1.4 },
  value: { flex: 3, alignItems: 'flex-end' },
});
