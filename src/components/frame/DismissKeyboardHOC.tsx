import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** A press outside all controls closes the keyboard. */
export const DismissKeyboardHOC = ({ children }: { children?: ReactNode }) => (
  <Pressable accessible={false} onPress={keyboard.dismiss} style={{ flex: 1 }}>
    {children}
  </Pressable>
);
