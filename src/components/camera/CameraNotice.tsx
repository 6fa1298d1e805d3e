import { StyleSheet, View } from 'react-native';
import { GrayButton } from '@/components/button/GrayButton';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  text: string;
  buttonLabel: string;
  onPress: () => void;
}

/** Shown in place of the camera's picture: why there is none, and a button that helps. */
export const CameraNotice = ({ text, buttonLabel, onPress }: Props) => (
  <View role="alert" style={styles.box}>
    <Svg name="Camera" size={32} stroke={Colors.lightDark} fill="none" />
    <CustomText {...SmallPrint} textMessage={text} textStyle={styles.text} />
    <GrayButton label={buttonLabel} onPress={onPress} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.medium,
    padding: SPACE_AROUND.large,
    backgroundColor: Colors.light,
  },
  text: { textAlign: 'center', lineHeight: 22 },
  button: { height: 44, paddingHorizontal: SPACE_AROUND.large },
});
