import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface DialogProps {
  content?: ReactNode;
  /** What a screen reader calls the dialog. */
  accessibilityLabel?: string;
  /** Called by Back and, with `onScreen`, by a press outside the dialog's controls. */
  onRequestClose?: () => void;
  onScreen?: boolean;
  /** False darkens what lies beneath instead of blurring it. */
  blurEffect?: boolean;
  iosBlurEffectType?: 'light' | 'dark';
  animationType?: 'none' | 'fade' | 'slide';
  style?: StyleProp<ViewStyle>;
}
