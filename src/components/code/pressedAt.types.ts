import type { MouseEvent } from 'react';
import type { TextInputProps } from 'react-native';

/** Properties of a text field that tell how far from its left edge it was pressed. */
export type PressedAt = (
  listener: (x: number) => void,
) => Pick<TextInputProps, 'onPress'> & { onClick?: (event: MouseEvent) => void };
