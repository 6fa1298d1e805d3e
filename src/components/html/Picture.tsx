import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { openOutside } from '@/core/openOutside';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import type { Picture as Found } from './types';

/**
 * A picture in a page: as wide as the page says, or else as the picture itself, but never wider than the text. If it
 * can't be loaded, its description is shown.
 */
export const Picture = ({ picture: { uri, alt, width, link, isCentred } }: { picture: Found }) => {
  const [size, setSize] = useState<{ width: number; height: number } | 'missing'>();
  useEffect(() => {
    Image.getSize(
      uri,
      (wide, high) => setSize(wide && high ? { width: wide, height: high } : 'missing'),
      () => setSize('missing'),
    );
  }, [uri]);

  if (!size) return null;
  if (size === 'missing') return alt ? <CustomText textMessage={alt} color={Colors.lightDark} /> : null;
  const box = [
    styles.box,
    { width: width ?? size.width, aspectRatio: size.width / size.height },
    isCentred && styles.centred,
  ];
  const image = <Image source={{ uri }} alt={alt} resizeMode="contain" style={styles.image} />;
  return link ? (
    <Press role="link" aria-label={alt || link} onPress={() => void openOutside(link)} style={box}>
      {image}
    </Press>
  ) : (
    <View style={box}>{image}</View>
  );
};

const styles = StyleSheet.create({
  box: { maxWidth: '100%', marginBottom: INNER_CARD_SPACE.xSmall },
  centred: { alignSelf: 'center' },
  image: { width: '100%', height: '100%' },
});
