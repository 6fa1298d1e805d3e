import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  title: string;
  text: string;
  /** The buttons, side by side. */
  children?: ReactNode;
}

/** Shown in place of a page that can't be shown: what happened, and what the customer can do. */
export const Notice = ({ title, text, children }: Props) => (
  <View role="alert" style={styles.page}>
    <CustomText textMessage={title} fontSize={FontSize.medium} centred />
    <CustomText textMessage={text} color={Colors.lightDark} thin centred />
    <View style={styles.buttons}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    padding: SPACE_AROUND.large,
    backgroundColor: Colors.background,
  },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.medium, marginTop: SPACE_AROUND.medium },
});
