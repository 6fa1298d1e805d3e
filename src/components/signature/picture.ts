import type { RefObject } from 'react';
import type { View } from 'react-native';
import { viewCapture } from '@/platform/viewcapture';
import type { Stroke } from './strokes';

/** The signature as the data URL of a PNG. */
export async function pictureOf(pad: RefObject<View | null>, _strokes: readonly Stroke[]): Promise<string> {
  if (!pad.current) throw new Error('The pad is not mounted.');
  return viewCapture.picture(pad.current);
}
