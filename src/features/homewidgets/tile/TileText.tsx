import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE, WIDGET_WIDTH } from '@/theme/sizes';

type TextProps = ComponentProps<typeof CustomText>;

/** A tile's width within its margins. */
export const TILE_ROOM = WIDGET_WIDTH - 2 * INNER_CARD_SPACE.xSmall;

/** A digit's width in parts of the font size, on average with the separators. */
const DIGIT_WIDTH = 0.54;

/** Centred words that stay inside their tile, which can't grow. */
export const TileText = (props: TextProps) => (
  <CustomText numberOfLines={1} fontSize={FontSize.xSmall} style={styles.box} textStyle={styles.centred} {...props} />
);

/** A number is never cut: one that is wider than `room` is written smaller. */
export const TileNumber = ({
  text,
  room = TILE_ROOM,
  fontSize = FontSize.small,
  ...look
}: TextProps & { text: string; room?: number }) => {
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

const styles = StyleSheet.create({
  box: { maxWidth: TILE_ROOM },
  centred: { textAlign: 'center' },
});
