import { StyleSheet, View } from 'react-native';
import { CustomText, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { issueStyles } from './styles';

export const Warning = ({ lines }: { lines: string[] }) => (
  <View style={styles.box}>
    <Svg name="Warning" width={56} height={56} fill={Colors.gold} stroke={Colors.gold} />
    {lines.map((line) => (
      <CustomText key={line} textMessage={line} textStyle={issueStyles.centred} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.medium },
});
