import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { DesktopZoom } from './types';

/** Zooming with the mouse wheel and the keyboard, which phones don't have. */
export const useDesktopZoom = (_box: RefObject<View | null>, _zoom: DesktopZoom) => {};
