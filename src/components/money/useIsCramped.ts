import { useWindowDimensions } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';

const IBAN_DIGITS = 24;
/** The width of an IBAN in small text, at the default font size. */
const IBAN_WIDTH = 165;
/** The width that the rest of the row takes: the margins of page and card, a label, a logo and a portrait. */
const REST_OF_ROW = 192;

/** Whether `number` is an IBAN that would break in two beside the rest of its row. */
export function useIsCramped(number?: string | null) {
  const { width } = useWindowDimensions();
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  return (number?.length ?? 0) >= IBAN_DIGITS && width - REST_OF_ROW < IBAN_WIDTH * ratio;
}
