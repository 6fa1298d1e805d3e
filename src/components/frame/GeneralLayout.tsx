import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Fills the available space. */
export const GeneralLayout = ({ children }: { children?: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>;
