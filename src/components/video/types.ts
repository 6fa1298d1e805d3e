import type { StyleProp, ViewStyle } from 'react-native';

export interface PlayerProps {
  uri: string;
  playing: boolean;
  /**
   * Called when the video has ended and shows its first frame again, or when the browser doesn't let it play without a
   * press.
   */
  onRest: () => void;
  style: StyleProp<ViewStyle>;
}
