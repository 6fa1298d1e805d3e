import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';

interface Props {
  /** Makes it a link. */
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** Words inside a `CustomText` that look different from the rest, or can be pressed. */
export const Phrase = ({ onPress, style, children }: Props) => (
  <Text
    {...(onPress && {
      role: 'link',
      onPress,
      // A browser's texts don't answer to the keyboard by themselves.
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
