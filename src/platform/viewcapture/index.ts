import { captureRef } from 'react-native-view-shot';
import type { ViewCapture } from './types';

export const viewCapture: ViewCapture = {
  picture: (view) => captureRef(view, { format: 'png', quality: 0.9, result: 'data-uri' }),
};
