import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';
import { Colors, inkOf } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { withDirection } from './withDirection';

interface Props extends Omit<TextProps, 'style'> {
  /** Shown if there are no children. */
  textMessage?: string;
  children?: ReactNode;
  /** The greens of the theme are replaced by the one that is dark enough to be read. */
  color?: string;
  /** Uses `VazirFont.thin` in place of `VazirFont.medium`. */
  thin?: boolean;
  fontFamily?: string;
  /** False uses the system's own font. */
  hasFontFamily?: boolean;
  fontSize?: number;
  /** Replaces the factor that the customer has chosen, for texts that must keep their size. */
  customFontSizeRatio?: number;
  /** Numbers in groups or with a sign need "ltr"; `directionOf` finds it for a text that can be either. */
  writingDirection?: 'rtl' | 'ltr';
  /** Centres each line. */
  centred?: boolean;
  /** The style of the box around the text. */
  style?: StyleProp<ViewStyle>;
  /** Merged last, so it overrides all other styles. */
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Every text of the app. It owns the font, the direction and the alignment. The size follows the customer's choice in
 * the app, not the phone's setting.
 */
export const CustomText = ({
  textMessage,
  children,
  color = Colors.dark,
  thin = false,
  fontFamily = thin ? VazirFont.thin : VazirFont.medium,
  hasFontFamily = true,
  fontSize = FontSize.small,
  customFontSizeRatio,
  writingDirection = 'rtl',
  centred = false,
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
        style={[styles.text, { color: inkOf(color), writingDirection }, face, centred && styles.centred, textStyle]}
      >
        {withDirection(children ?? textMessage, writingDirection)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  text: { textAlign: 'auto' },
  centred: { textAlign: 'center' },
});
