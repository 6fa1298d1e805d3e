import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { AnimationData, AnimationLoader } from '@/theme/animations';

/** An entry of `Animations`, or a file that the caller loaded. */
export type AnimationSource = AnimationLoader | AnimationData;

export interface LottiePlayer {
  /**
   * Plays from one frame to the other, backwards if the first is the later one; without arguments, the whole animation
   * from its start. If it is called before the animation has been loaded, the animation plays as soon as it is.
   */
  play(from?: number, to?: number): void;
  pause(): void;
  /** Goes back to the first frame and stops there. */
  reset(): void;
}

export interface LottieProps {
  /** Without a source nothing is rendered and no callback is called. */
  source: AnimationSource | undefined;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** True takes the animation back to its first frame. */
  reset?: boolean;
  /**
   * Called when the animation has played to its end, but not when it was stopped or while it loops. If nothing moves
   * (reduced motion, or a file that can't be loaded), it is called at once, so that whatever waits for it continues.
   */
  onAnimationFinish?: () => void;
  onAnimationLoaded?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  getRef?: (player: LottiePlayer) => void;
  /** The animation's own style: its size. */
  lottieStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** What the animation does now. Each order is a new object, so that the same one can be given twice. */
export type Order =
  { action: 'play'; from: number; to: number } | { action: 'show'; frame: number } | { action: 'pause' };

/** Renders one animation: on phones with a native player, in browsers as SVG. */
export interface CanvasProps {
  data: AnimationData;
  order: Order;
  loop: boolean;
  speed: number;
  onEnd: () => void;
  onLoaded: () => void;
  onFail: () => void;
  style: StyleProp<ViewStyle>;
}
