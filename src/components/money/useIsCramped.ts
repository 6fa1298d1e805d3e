import { useWindowDimensions } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';

const IBAN_DIGITS = 24;
/** In small letters, before the customer's font size. */
const IBAN_WIDTH = 165;
/** The margins of page and card, a label, a logo and a portrait. */
const REST_OF_ROW = 192;

/** Whether `number` is an IBAN that would break in two beside the rest of its row. */
export function useIsCramped(number?: string | null) {
  const { width } = useWindowDimensions();
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  return (number?.length ?? 0) >= IBAN_DIGITS && width - REST_OF_ROW < IBAN_WIDTH * ratio;
}
