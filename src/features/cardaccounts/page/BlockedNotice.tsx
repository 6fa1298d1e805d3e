import { StyleSheet, View } from 'react-native';
import { CustomText, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

/** A blocked card's picture keeps its colours, so this line says that the card is blocked. */
export const BlockedNotice = () => (
  <View style={styles.line}>
    <Svg name="Hot" size={18} color={Colors.danger} />
    <CustomText textMessage="این کارت مسدود است." color={Colors.danger} />
  </View>
);

const styles = StyleSheet.create({
  line: {
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.small,
    paddingTop: SPACE_AROUND.medium,
    backgroundColor: Colors.light,
  },
});
