import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraSide = 'front' | 'back';

export type CodeFormat = 'qr' | 'ean13' | 'ean8' | 'code39' | 'code93' | 'code128' | 'codabar' | 'itf';

export interface Photo {
  uri: string;
  width: number;
  height: number;
}

export interface CameraHandle {
  takePhoto(): Promise<Photo>;
  /** Gives the video's address after `stopRecording`. Fails, and leaves no file, when the camera is taken away meanwhile. */
  record(): Promise<string>;
  stopRecording(): void;
}

/** Why a camera that may be used shows nothing. */
export type CameraFault = 'missing' | 'busy';

/** The bare picture of one camera, which is in use for as long as this is drawn. */
export interface LensProps {
  side: CameraSide;
  /** For videos: the microphone is opened too. */
  withSound: boolean;
  /** What to look for; a list that stays the same. */
  formats: readonly CodeFormat[] | undefined;
  onCode: (text: string) => void;
  onReady: () => void;
  onFault: (fault: CameraFault) => void;
  handle: Ref<CameraHandle>;
  style: StyleProp<ViewStyle>;
}
