import type { StyleProp, ViewStyle } from 'react-native';

export interface PlayerProps {
  uri: string;
  playing: boolean;
  /** It has come to its end and stands on its first frame again, or it may not play without a press. */
  onRest: () => void;
  style: StyleProp<ViewStyle>;
}
