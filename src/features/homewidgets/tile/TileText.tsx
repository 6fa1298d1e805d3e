import type { ComponentProps } from 'react';
import { CustomText } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { FontSize, IranSans } from '@/theme/fonts';
import { useTileRoom } from './useTileWidth';

type TextProps = ComponentProps<typeof CustomText>;

/** The average width of a digit, relative to the font size, with the separators included. */
const DIGIT_WIDTH = 0.54;

/** Centred text that stays inside its tile, which can't grow. */
export const TileText = (props: TextProps) => (
  <CustomText numberOfLines={1} fontSize={FontSize.xSmall} style={{ maxWidth: useTileRoom() }} centred {...props} />
);

/**
 * A number that gets a smaller font size instead of being cut, if it is too wide for the tile. `beside`: the width that
 * is taken by other content.
 */
export const TileNumber = ({
  text,
  beside = 0,
  fontSize = FontSize.small,
  ...look
}: TextProps & { text: string; beside?: number }) => {
  const room = useTileRoom() - beside;
  const ratio = useAppSelector((state) => state.settings.fontSizeRatio);
  return (
    <CustomText
      textMessage={text}
      fontFamily={IranSans.demiBold}
      fontSize={fontSize}
      customFontSizeRatio={Math.min(ratio, room / (text.length * DIGIT_WIDTH * fontSize))}
      writingDirection="ltr"
      {...look}
    />
  );
};
