import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { Stroke } from './strokes';

/** The drawing as a PNG's data address. */
export const pictureOf = (pad: RefObject<View | null>, _strokes: readonly Stroke[]): Promise<string> =>
  captureRef(pad, { format: 'png', result: 'data-uri' });
