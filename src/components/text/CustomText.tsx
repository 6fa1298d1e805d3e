import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';

interface Props extends Omit<TextProps, 'style'> {
  /** Drawn when there are no children. */
  textMessage?: string;
  children?: ReactNode;
  color?: string;
  fontFamily?: string;
  fontSize?: number;
  writingDirection?: 'rtl' | 'ltr';
  /** The box around the text. */
  style?: StyleProp<ViewStyle>;
  /** Merged last: what stands here wins. */
  textStyle?: StyleProp<TextStyle>;
}

/** Every text of the app. It owns the font, the size that the customer has chosen, the direction and the alignment. */
export const CustomText = ({
  textMessage,
  children,
  color = Colors.dark,
  fontFamily = VazirFont.medium,
  fontSize = FontSize.small,
  writingDirection = 'rtl',
  style,
  textStyle,
  ...others
}: Props) => {
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  return (
    <View style={style}>
      <Text {...others} style={[styles.text, { color, fontFamily, fontSize: fontSize * ratio, writingDirection }, textStyle]}>
        {children ?? textMessage}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  text: { textAlign: 'auto' },
});
