import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { ROUND } from '@/theme/sizes';
import { LottieContainer } from './LottieContainer';

interface Props {
  /** The variant for the green background of the splash screen. */
  splash?: boolean;
  description?: string;
  /** The colour of the box behind the animation. */
  backgroundColor?: string;
  /** Merged into the style of the covering layer. */
  style?: StyleProp<ViewStyle>;
}

/** The app's loading animation. It covers its parent and blocks all touches there. Mount it only while loading. */
export const Loading = ({
  splash = false,
  description,
  backgroundColor = 'rgba(255, 255, 255, 0.5)',
  style,
}: Props) => (
  <View role="progressbar" accessible aria-label={description || 'لطفا صبر کنید'} style={[styles.layer, style]}>
    <View style={[styles.box, { backgroundColor }]}>
      <LottieContainer
        source={splash ? Animations.splashLoading : Animations.loadingList}
        autoPlay
        loop
        lottieStyle={styles.animation}
        style={description ? styles.raised : undefined}
      />
      {description ? (
        <CustomText
          textMessage={description}
          color={Colors.lightDark}
          fontFamily={VazirFont.thin}
          fontSize={FontSize.xSmall}
          style={styles.description}
        />
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
  },
  box: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center', borderRadius: ROUND.medium },
  animation: { width: 140, height: 140 },
  raised: { marginTop: -20 },
  description: { position: 'absolute', bottom: 6 },
});
