import { useWindowDimensions } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';

/** The kinds of long numbers, with their widths in small text at the default font size. */
const IBAN = { digits: 24, width: 165 };
const CARD = { digits: 16, width: 125 };
/** The width that the rest of the row takes: the margins of page and card, a label, a logo and a portrait. */
const REST_OF_ROW = 192;

/** Whether `number` would break in two beside the rest of its row. */
export function useIsCramped(number?: string | null) {
  const { width } = useWindowDimensions();
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  const long = [IBAN, CARD].find(({ digits }) => (number?.length ?? 0) >= digits);
  return !!long && width - REST_OF_ROW < long.width * ratio;
}
