import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { keyboard } from '@/platform/keyboard';

/** A tap that no control has taken closes the keyboard. */
export const DismissKeyboardHOC = ({ children }: { children?: ReactNode }) => (
  <Pressable accessible={false} onPress={keyboard.dismiss} style={{ flex: 1 }}>
    {children}
  </Pressable>
);
