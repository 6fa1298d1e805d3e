import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Something beside a control, such as its label, that does the same as the control when it is touched. The keyboard and
 * screen readers use the control itself.
 */
export const PressBeside = ({ onPress, style, children }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={style}>
    {children}
  </Pressable>
);
