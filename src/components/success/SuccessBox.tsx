import { useState, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Lottie } from '@/components/lottie/Lottie';
import type { LottiePlayer } from '@/components/lottie/types';
import { PressBeside } from '@/components/press/PressBeside';
import { CustomText } from '@/components/text/CustomText';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title?: string;
  children?: ReactNode;
  /** The style of the area around the card. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the scrolling content. */
  style?: StyleProp<ViewStyle>;
  /** The ref of the whole card, for taking a picture of it. */
  ref?: Ref<View>;
}

const ANIMATION = 120;

/** A card that says that something was successful, with the details. */
export const SuccessBox = ({ title = 'تراکنش با موفقیت انجام شد.', children, containerStyle, style, ref }: Props) => {
  const [player, setPlayer] = useState<LottiePlayer>();
  return (
    <ScrollView contentContainerStyle={style}>
      <View ref={ref} collapsable={false} style={[styles.container, containerStyle]}>
        <View style={[Common.cardContainer, styles.card]}>
          <PressBeside onPress={() => player?.play()} style={styles.animation}>
            <Lottie source={Animations.transfer} autoPlay getRef={setPlayer} lottieStyle={styles.drawing} />
          </PressBeside>
          <CustomText
            role="heading"
            textMessage={title}
            color={Colors.primary}
            fontSize={FontSize.xSmall}
            textStyle={styles.title}
          />
          {children}
        </View>
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // The background of the page, which is visible around the card in a picture of it.
  container: {
    paddingTop: ANIMATION / 2,
    paddingHorizontal: SPACE_AROUND.medium,
    paddingBottom: SPACE_AROUND.medium,
    backgroundColor: Colors.background,
  },
  card: { paddingTop: ANIMATION / 2, paddingBottom: SPACE_AROUND.medium },
  animation: { position: 'absolute', top: -ANIMATION / 2, alignSelf: 'center' },
  drawing: { width: ANIMATION, height: ANIMATION },
  title: { textAlign: 'center', marginBottom: SPACE_AROUND.small },
});
