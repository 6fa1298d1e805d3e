import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SheetHandle {
  /** Opens the sheet at the snap point `index`; an open sheet moves there. */
  present(): void;
  dismiss(): void;
  close(): void;
  snapToIndex(index: number): void;
  /** False from the start of the closing animation. */
  isOpen(): boolean;
}

export interface SheetProps {
  children?: ReactNode;
  /** A text becomes a centred title. */
  headerComponent?: ReactNode;
  /** What a reader of the screen calls a sheet whose header has no title. */
  accessibilityLabel?: string;
  /** Draws a waiting sign with these words in place of a panel. What lies beneath can't be used; later sheets can. */
  waitingFor?: string;
  /** The grab bar above the header. */
  indicator?: boolean;
  /** The heights at which it rests, from low to high: points, or parts of the screen ("40%"). */
  snapPoints?: readonly (string | number)[];
  /** The snap point at which the sheet opens. An open sheet follows when this changes. */
  index?: number;
  style?: StyleProp<ViewStyle>;
  scrollable?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  /** Its contents are a page or a camera: they reach beneath the phone's lower bar, and keep their controls clear of it. */
  isPage?: boolean;
  /** Points between a focused field and the keyboard. */
  bottomOffset?: number;
  footerButtons?: ReactNode;
  stickyFooter?: boolean;
  stickyFooterStyle?: StyleProp<ViewStyle>;
  /** How far above the sheet's end, or above the keyboard, a sticky footer stands. */
  keyboardOffset?: { closed: number; opened: number };
  /** False: the sheet swallows Back and stays open. */
  backHandler?: boolean;
  /** What a press on the backdrop does. */
  pressBehavior?: 'close' | 'none';
  /** The snap point at which the backdrop has faded out; -1: only when the sheet is closed. */
  disappearsOnIndex?: number;
  opacityBackDrop?: number;
  backDropBlur?: boolean;
  enablePanDownToClose?: boolean;
  enableContentPanningGesture?: boolean;
  enableHandlePanningGesture?: boolean;
  enableOverDrag?: boolean;
  animationConfigs?: { duration?: number; easing?: (value: number) => number };
  /** Called when the sheet has come to rest, with the index of its snap point. */
  onChange?: (index: number) => void;
  /** Called when the sheet is out of sight, whoever closed it. */
  onDismiss?: () => void;
}
