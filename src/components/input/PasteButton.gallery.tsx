/*
 * Maps labels to functions that render `PasteButton` with its pointer up, down (the default) or
 * right.
 */
import { PasteButton } from './PasteButton';

export const states = {
  'under a field': () => <PasteButton title="جاگذاری شماره شبا" arrowDirection="up" onPress={() => undefined} />,
  'above a field': () => <PasteButton onPress={() => undefined} />,
  'beside a field': () => <PasteButton arrowDirection="right" onPress={() => undefined} />,
};
