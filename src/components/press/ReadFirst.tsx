import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useUnseen } from './unseen';

/** Enough to read what a button is about. */
const READING_MS = 900;

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** For what pays, orders, files or deletes: it can't be pressed before the customer has had time to read it. */
export const ReadFirst = ({ style, children }: Props) => (
  <View {...useUnseen(READING_MS)} style={style}>
    {children}
  </View>
);
