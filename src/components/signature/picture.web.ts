/*
 * Paints the strokes anew on a canvas of the pad's measured size, instead of capturing the view.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { Colors } from '@/theme/colors';
import { PEN_WIDTH, strokePath, type Stroke } from './strokes';

/**
 * Canvas pixels per unit of the pad: a pad of 300 by 200 gives a picture of 600 by 400.
 */
const SHARPNESS = 2;

export async function pictureOf(pad: RefObject<View | null>, strokes: readonly Stroke[]): Promise<string> {
  const size = await new Promise<{ width: number; height: number }>((resolve) => {
    pad.current?.measure((_x, _y, width, height) => resolve({ width, height }));
  });
  const canvas = document.createElement('canvas');
  canvas.width = size.width * SHARPNESS;
  canvas.height = size.height * SHARPNESS;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('The browser draws no pictures.');
  pen.fillStyle = Colors.light;
  pen.fillRect(0, 0, canvas.width, canvas.height);
  // Comes after the fill, which counts in canvas pixels; from here x = 10 lands on pixel 20.
  pen.scale(SHARPNESS, SHARPNESS);
  pen.strokeStyle = Colors.dark;
  pen.lineWidth = PEN_WIDTH;
  pen.lineCap = pen.lineJoin = 'round';
  for (const stroke of strokes) pen.stroke(new Path2D(strokePath(stroke)));
  return canvas.toDataURL('image/png');
}
