import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface TourStepProps {
  /** Under which name a tour may point at what is inside. */
  elementName?: string;
  /** The tour of a sheet or an action bar; without it, that of the screen. */
  tourKey?: string;
  maskOffset?: number;
  borderRadius?: number;
  tooltipBottomOffset?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Marks what a feature tour may point at. Without a tour it changes nothing. */
export const TourGuideAuxiliaryStep = ({ children }: TourStepProps) => children;
