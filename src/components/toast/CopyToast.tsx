import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { styles } from './styles';

/** The message that something has been copied. */
export const CopyToast = ({ config }: { config: { text1?: string } }) => (
  <View style={styles.copyContainer}>
    <CustomText textMessage={config.text1} color={Colors.light} fontSize={FontSize.xSmall} customFontSizeRatio={1} />
  </View>
);
