import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { CustomImage } from '@/components/image/CustomImage';
import { LottieContainer } from '@/components/lottie/LottieContainer';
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
  /** A smile on the picture's empty disc. */
  hasLottie?: boolean;
  lottieSize?: number;
  /** Where the smile lies, from the picture's top and left; it is centred in what remains up to the right. */
  top?: number;
  left?: number;
  style?: StyleProp<ViewStyle>;
}

/** What a list or a page shows when there is nothing to show. */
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
        // Pictures aren't mirrored: their left is where the line of text ends.
        <View style={[styles.smile, { top, end: left }]}>
          <LottieContainer
            source={Animations.smile}
            autoPlay
            loop
            lottieStyle={{ width: lottieSize, height: lottieSize }}
          />
        </View>
      )}
    </View>
    {message ? (
      <CustomText textMessage={message} color={Colors.lightDark} style={styles.message} textStyle={styles.centred} />
    ) : null}
    {message2 ? (
      <CustomText
        textMessage={message2}
        color={Colors.lightDark}
        fontSize={FontSize.xSmall}
        style={styles.message2}
        textStyle={styles.centred}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: SPACE_AROUND.large },
  smile: { position: 'absolute', start: 0, alignItems: 'center' },
  message: { marginTop: INNER_CARD_SPACE.large },
  message2: { marginTop: INNER_CARD_SPACE.xSmall },
  centred: { textAlign: 'center' },
});
