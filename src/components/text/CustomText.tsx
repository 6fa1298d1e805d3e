import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';
import { Colors, inkOf } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { withDirection } from './withDirection';

interface Props extends Omit<TextProps, 'style'> {
  /** Drawn when there are no children. */
  textMessage?: string;
  children?: ReactNode;
  /** Every green of the theme is written in the one that can be read. */
  color?: string;
  fontFamily?: string;
  /** False draws the system's own face. */
  hasFontFamily?: boolean;
  fontSize?: number;
  /** In place of the customer's own, for texts that must keep their size. */
  customFontSizeRatio?: number;
  writingDirection?: 'rtl' | 'ltr';
  /** The box around the text. */
  style?: StyleProp<ViewStyle>;
  /** Merged last: what stands here wins. */
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Every text of the app. It owns the font, the size that the customer has chosen in the app, whatever the phone's own is,
 * the direction and the alignment.
 */
export const CustomText = ({
  textMessage,
  children,
  color = Colors.dark,
  fontFamily = VazirFont.medium,
  hasFontFamily = true,
  fontSize = FontSize.small,
  customFontSizeRatio,
  writingDirection = 'rtl',
  style,
  textStyle,
  ...others
}: Props) => {
  const chosen = useAppSelector((state) => state.settings.fontSizeRatio);
  const face = { fontSize: fontSize * (customFontSizeRatio || chosen), ...(hasFontFamily && { fontFamily }) };
  return (
    <View style={style}>
      <Text
        allowFontScaling={false}
        {...others}
        style={[styles.text, { color: inkOf(color), writingDirection }, face, textStyle]}
      >
        {withDirection(children ?? textMessage, writingDirection)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  text: { textAlign: 'auto' },
});
