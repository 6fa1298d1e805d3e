import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SheetHandle {
  /** Opens it at `index`; on an open sheet it moves there. */
  present(): void;
  dismiss(): void;
  close(): void;
  snapToIndex(index: number): void;
  /** False from when it begins to close. */
  isOpen(): boolean;
}

export interface SheetProps {
  children?: ReactNode;
  /** A text becomes a centred title. */
  headerComponent?: ReactNode;
  /** The grab bar above the header. */
  indicator?: boolean;
  /** The heights at which it rests, from low to high: points, or parts of the screen ("40%"). */
  snapPoints?: readonly (string | number)[];
  /** At which of them it opens. An open sheet follows when this changes. */
  index?: number;
  style?: StyleProp<ViewStyle>;
  scrollable?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  /** A focused field stays so far above the keyboard. */
  bottomOffset?: number;
  footerButtons?: ReactNode;
  stickyFooter?: boolean;
  stickyFooterStyle?: StyleProp<ViewStyle>;
  /** How far above the sheet's end, or above the keyboard, a sticky footer stands. */
  keyboardOffset?: { closed: number; opened: number };
  /** False: it swallows Back and stays. */
  backHandler?: boolean;
  /** What a press beside the sheet does. */
  pressBehavior?: 'close' | 'none';
  /** The resting height at which the dark layer has gone; -1: only when the sheet is closed. */
  disappearsOnIndex?: number;
  opacityBackDrop?: number;
  backDropBlur?: boolean;
  enablePanDownToClose?: boolean;
  enableContentPanningGesture?: boolean;
  enableHandlePanningGesture?: boolean;
  enableOverDrag?: boolean;
  animationConfigs?: { duration?: number; easing?: (value: number) => number };
  /** It has come to rest at this one of its heights. */
  onChange?: (index: number) => void;
  /** It has closed, whoever closed it. */
  onDismiss?: () => void;
}
