import { StyleSheet, View } from 'react-native';
import { CustomText, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { issueStyles } from './styles';

export const Warning = ({ lines }: { lines: string[] }) => (
  <View style={styles.box}>
    <Svg name="Warning" size={56} color={Colors.gold} />
    {lines.map((line) => (
      <CustomText key={line} textMessage={line} textStyle={issueStyles.centred} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.medium },
});
