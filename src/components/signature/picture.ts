import type { RefObject } from 'react';
import type { View } from 'react-native';
import { viewCapture } from '@/platform/viewcapture';
import type { Stroke } from './strokes';

/** The drawing as a PNG's data address. */
export async function pictureOf(pad: RefObject<View | null>, _strokes: readonly Stroke[]): Promise<string> {
  if (!pad.current) throw new Error('The pad is not mounted.');
  return viewCapture.picture(pad.current);
}
