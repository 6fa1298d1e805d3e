/*
 * Draws a button that calls `onPress`, under a message if there is one. The `!!` turns an empty
 * message into `false`, so neither an empty text nor a bare string is rendered inside the `View`.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, GrayButton } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

/** A button that asks the bank again after an empty answer. */
export const Retry = ({ message, onPress }: { message?: string; onPress: () => unknown }) => (
  <View style={styles.box}>
    {!!message && <CustomText textMessage={message} color={Colors.lightDark} centred />}
    <GrayButton label="تلاش مجدد" onPress={onPress} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: SPACE_AROUND.xSmall },
  button: { minWidth: 140 },
});
