import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { FontSize, IranSans } from '@/theme/fonts';
import { useTileRoom } from './useTileWidth';

type TextProps = ComponentProps<typeof CustomText>;

/** A digit's width in parts of the font size, on average with the separators. */
const DIGIT_WIDTH = 0.54;

/** Centred words that stay inside their tile, which can't grow. */
export const TileText = (props: TextProps) => (
  <CustomText
    numberOfLines={1}
    fontSize={FontSize.xSmall}
    style={{ maxWidth: useTileRoom() }}
    textStyle={styles.centred}
    {...props}
  />
);

/** A number is never cut: one that is too wide for the tile, and for what stands `beside` it, is written smaller. */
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

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
});
