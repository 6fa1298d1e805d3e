import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { AnimationData, AnimationLoader } from '@/theme/animations';

/** An entry of `Animations`, or a file that the caller loaded. */
export type AnimationSource = AnimationLoader | AnimationData;

export interface LottiePlayer {
  /**
   * Plays from one frame to the other, backwards when the first is the later one; without frames, the whole
   * animation from its start. Asked for before the animation is loaded, it plays as soon as it is.
   */
  play(from?: number, to?: number): void;
  pause(): void;
  /** Back to the first frame, at rest. */
  reset(): void;
}

export interface LottieProps {
  /** Without one, nothing is drawn and nothing reported. */
  source: AnimationSource | undefined;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** Set, it brings the animation back to its first frame. */
  reset?: boolean;
  /**
   * The animation has played to its end; not called when it was stopped, and not while it loops. Where it
   * doesn't move (reduced motion, or a file that can't be loaded), it ends at once: what waits for it goes on.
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

/** Draws one animation: with the phone's own player, or in a browser with SVG. */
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
