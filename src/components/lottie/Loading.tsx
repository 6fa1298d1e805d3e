import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { ROUND } from '@/theme/sizes';
import { LottieContainer } from './LottieContainer';

interface Props {
  /** The variant for the splash screen's green. */
  splash?: boolean;
  description?: string;
  /** The colour of the box behind the animation. */
  backgroundColor?: string;
  /** Merged over the covering layer. */
  style?: StyleProp<ViewStyle>;
}

/** The app's waiting sign, over its whole parent, whose touches it takes. Mounted only while something is waited for. */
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
