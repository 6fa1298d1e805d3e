import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage } from '@/components/image/CustomImage';
import { Lottie } from '@/components/lottie/Lottie';
import { CustomText } from '@/components/text/CustomText';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  message?: string;
  message2?: string;
  source?: ImageSourcePropType;
  width?: number;
  height?: number;
  /** Shows an animated smile on the picture's empty disc. */
  hasLottie?: boolean;
  lottieSize?: number;
  /** The smile's position, from the picture's top and left. It is centred in the space that remains to the right. */
  top?: number;
  left?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shown in place of an empty list or page. */
export const EmptyScreen = ({
  message,
  message2,
  source = Images.payment,
  width = 200,
  height = 180,
  hasLottie = true,
  lottieSize = 50,
  top = 44,
  left = 20,
  style,
}: Props) => (
  <View style={[styles.screen, style]}>
    <View>
      <CustomImage source={source} width={width} height={height} />
      {hasLottie && (
        // In a right-to-left layout the end of a row is at the left. The picture isn't mirrored, so its left side is
        // there too.
        <View style={[styles.smile, { top, end: left }]}>
          <Lottie source={Animations.smile} autoPlay loop lottieStyle={{ width: lottieSize, height: lottieSize }} />
        </View>
      )}
    </View>
    {message ? <CustomText textMessage={message} color={Colors.lightDark} style={styles.message} centred /> : null}
    {message2 ? (
      <CustomText
        textMessage={message2}
        color={Colors.lightDark}
        fontSize={FontSize.xSmall}
        style={styles.message2}
        centred
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: SPACE_AROUND.large },
  smile: { position: 'absolute', start: 0, alignItems: 'center' },
  message: { marginTop: INNER_CARD_SPACE.large },
  message2: { marginTop: INNER_CARD_SPACE.xSmall },
});
