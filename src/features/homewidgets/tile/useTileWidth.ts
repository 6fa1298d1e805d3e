import { useWindowDimensions } from 'react-native';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

/** Of two tiles in a row. A browser's window can change its width, as phones, which stay upright, don't. */
export const useTileWidth = () => (useWindowDimensions().width - 3 * SPACE_AROUND.medium) / 2;

/** A tile's width within its margins. */
export const useTileRoom = () => useTileWidth() - 2 * INNER_CARD_SPACE.xSmall;
