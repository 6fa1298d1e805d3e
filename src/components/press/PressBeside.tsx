import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands beside a control, such as its words, and answers for it to a finger. The keyboard and readers of the screen have the control itself. */
export const PressBeside = ({ onPress, style, children }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={style}>
    {children}
  </Pressable>
);
