import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage, CustomText } from '@/components';
import { TAVORO_URL } from '@/core/settings';
import { Colors } from '@/theme/colors';
import { CARD_HEIGHT, CARD_WIDTH, ROUND } from '@/theme/sizes';

interface Props {
  imageUrl?: string;
  /** Shown in place of a picture that can't be loaded. */
  title?: string;
  width?: number;
  height?: number;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}

/** The picture of a card's design. If it can't be loaded, a grey card is shown, which can be chosen all the same. */
export const DesignPicture = ({
  imageUrl,
  title,
  width = CARD_WIDTH,
  height = CARD_HEIGHT,
  resizeMode,
  style,
}: Props) => {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(imageUrl ? 'loading' : 'failed');
  return (
    <View style={[styles.frame, state !== 'loaded' && styles.blank, style]}>
      <CustomImage
        source={imageUrl ? { uri: TAVORO_URL + imageUrl } : undefined}
        {...{ width, height, resizeMode }}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && (
        <ActivityIndicator aria-label="در حال دریافت" color={Colors.lightDark} style={StyleSheet.absoluteFill} />
      )}
      {state === 'failed' && !!title && (
        <View style={styles.name}>
          <CustomText textMessage={title} numberOfLines={2} />
        </View>
      )}
    </View>
  );
};

export const GiftCardTemplate = (props: Omit<Props, 'resizeMode'>) => <DesignPicture {...props} resizeMode="cover" />;

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', borderRadius: ROUND.medium, overflow: 'hidden' },
  name: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  blank: { backgroundColor: Colors.shadow },
});
