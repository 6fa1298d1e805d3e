import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraSide = 'front' | 'back';

export type CodeFormat = 'qr' | 'ean13' | 'ean8' | 'code39' | 'code93' | 'code128' | 'codabar' | 'itf';

export interface Photo {
  uri: string;
  width: number;
  height: number;
}

/** A slow line can upload twenty seconds of this within a request's time limit. */
export const VIDEO_BITS_PER_SECOND = 2_500_000;

export interface CameraHandle {
  takePhoto(): Promise<Photo>;
  /**
   * Resolves with the video's address after `stopRecording`. Rejects, and leaves no file, if the camera is unmounted
   * meanwhile.
   */
  record(): Promise<string>;
  stopRecording(): void;
}

/** Why a camera shows nothing although the app has permission to use it. */
export type CameraFault = 'missing' | 'busy';

/** The picture of one camera, without any controls. The camera is in use for as long as this is mounted. */
export interface LensProps {
  side: CameraSide;
  /** Opens the microphone too, for videos. */
  withSound: boolean;
  /** The kinds of codes to look for. Pass the same array at each render. */
  formats: readonly CodeFormat[] | undefined;
  onCode: (text: string) => void;
  onReady: () => void;
  onFault: (fault: CameraFault) => void;
  handle: Ref<CameraHandle>;
  style: StyleProp<ViewStyle>;
}
