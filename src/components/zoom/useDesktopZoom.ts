import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { DesktopZoom } from './types';

/** Wheel and keys; a phone has neither. */
export const useDesktopZoom = (_box: RefObject<View | null>, _zoom: DesktopZoom) => {};
