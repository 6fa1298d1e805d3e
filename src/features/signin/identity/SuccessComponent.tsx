/*
 * Tells the customer that the check has passed, with an animation and two lines of text. It has no
 * button and no timer: the sheet around it decides when it closes.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Lottie } from '@/components';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/**
 * The role `status` marks the content as a message that assistive technology can announce without
 * moving the focus.
 */
export const SuccessComponent = () => (
  <View role="status" style={styles.content}>
    <Lottie source={Animations.transfer} autoPlay style={styles.picture} lottieStyle={styles.animation} />
    <CustomText textMessage="احراز هویت با موفقیت انجام شد." color={Colors.primary} centred />
    <CustomText {...SmallPrint} textMessage="تاورو از اینکه خود شما هستید مطمئن شده است." centred />
  </View>
);

/**
 * `animation` fills `picture`, so the limits on size need to be set on `picture` alone.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.xSmall,
    padding: SPACE_AROUND.medium,
  },
  // On a short screen the picture shrinks to leave space for the text.
  picture: { flex: 1, width: 160, maxHeight: 160 },
  animation: { width: '100%', height: '100%' },
});
