import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';

interface Props {
  /** Makes the phrase a link. */
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** A phrase inside a `CustomText` with its own style, or with a link. */
export const Phrase = ({ onPress, style, children }: Props) => (
  <Text
    {...(onPress && {
      role: 'link',
      onPress,
      // In browsers a text doesn't react to the keyboard by itself.
      tabIndex: 0,
      onKeyDown: ({ key }: { key: string }) => {
        if (key === 'Enter') onPress();
      },
    })}
    style={style}
  >
    {children}
  </Text>
);
