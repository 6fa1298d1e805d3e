import { useWindowDimensions } from 'react-native';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

/** The width of one of two tiles in a row. It changes with a browser's window; phones stay upright. */
export const useTileWidth = () => (useWindowDimensions().width - 3 * SPACE_AROUND.medium) / 2;

/** The width inside a tile's padding. */
export const useTileRoom = () => useTileWidth() - 2 * INNER_CARD_SPACE.xSmall;
