import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SheetHandle {
  /** Opens the sheet at the snap point `index`. If it is already open, it moves there. */
  present(): void;
  dismiss(): void;
  close(): void;
  snapToIndex(index: number): void;
  /** False from the start of the closing animation. */
  isOpen(): boolean;
  /** A finger is dragging the sheet now, perhaps to close it. */
  isDragged(): boolean;
}

export interface SheetProps {
  children?: ReactNode;
  /** A string is shown as a centred title. */
  headerComponent?: ReactNode;
  /** What a screen reader calls the sheet if its header has no title. */
  accessibilityLabel?: string;
  /**
   * Shows a loading message with this text instead of a sheet. Everything beneath is blocked; sheets that are opened
   * later can be used.
   */
  waitingFor?: string;
  /** The grab bar above the header. */
  indicator?: boolean;
  /** The heights at which the sheet can rest, from low to high: points, or percentages of the screen ("40%"). */
  snapPoints?: readonly (string | number)[];
  /** The snap point at which the sheet opens, by default the second. If this changes, an open sheet moves there. */
  index?: number;
  style?: StyleProp<ViewStyle>;
  scrollable?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  /**
   * True for a whole page or a camera. Such contents continue under the phone's navigation bar, and must keep their
   * controls clear of it.
   */
  isPage?: boolean;
  /** Points between a focused field and the keyboard. */
  bottomOffset?: number;
  footerButtons?: ReactNode;
  stickyFooter?: boolean;
  stickyFooterStyle?: StyleProp<ViewStyle>;
  /** The distance of a sticky footer from the sheet's lower edge, or from the keyboard. */
  keyboardOffset?: { closed: number; opened: number };
  /** False: Back has no effect, and the sheet stays open. */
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
  /**
   * Called when the sheet has stopped moving, with the index of its snap point. Without it, a sheet that comes down to
   * its lowest one closes the keyboard.
   */
  onChange?: (index: number) => void;
  /** Called when the sheet has disappeared, whoever closed it. */
  onDismiss?: () => void;
}
