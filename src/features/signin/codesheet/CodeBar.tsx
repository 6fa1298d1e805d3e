import { StyleSheet, View } from 'react-native';
import { CustomText, Press } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, MODAL_ACTIONS_HEADER, SPACE_AROUND } from '@/theme/sizes';

/**
 * The title bar of the sheet. Unlike other sheets, it has a text button instead of a cross: it leads back to the
 * number, which can then be corrected.
 */
export const CodeBar = ({ title, onBack }: { title: string; onBack: () => void }) => (
  <View style={styles.bar}>
    <CustomText role="heading" textMessage={title} color={Colors.primary} />
    <Press onPress={onBack} wide style={styles.back}>
      <CustomText textMessage="بازگشت" color={Colors.lightDark} fontSize={FontSize.xSmall} />
    </Press>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: MODAL_ACTIONS_HEADER,
    paddingHorizontal: SPACE_AROUND.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.background,
  },
  back: {
    justifyContent: 'center',
    height: 32,
    borderRadius: 16,
    paddingHorizontal: INNER_CARD_SPACE.medium,
    backgroundColor: Colors.background,
  },
});
