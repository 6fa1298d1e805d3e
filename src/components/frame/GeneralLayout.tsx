import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Fills the room that there is. */
export const GeneralLayout = ({ children }: { children?: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>;
