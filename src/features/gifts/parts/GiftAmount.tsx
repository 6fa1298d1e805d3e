/*
 * Shows the amount in large digits with a line about the sender centred below it. That line is
 * left out when there is no sender or `nameOf` finds no name, so the sentence isn't built around
 * an empty one.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, MoneyUnit } from '@/components';
import { FontSize, VazirFont } from '@/theme/fonts';
import { generateSenderNameText, nameOf } from '../messages';
import type { GiftUser } from '../types';

/** The amount of a gift and its sender. */
export const GiftAmount = ({ amount, sender }: { amount: number | string; sender?: GiftUser | null }) => (
  <View style={styles.block}>
    <MoneyUnit money={amount} moneyFontSize={28} unitFontSize={FontSize.small} unitFontFamily={VazirFont.medium} />
    {sender && nameOf(sender) ? <CustomText textMessage={generateSenderNameText(sender)} thin /> : null}
  </View>
);

const styles = StyleSheet.create({ block: { alignItems: 'center' } });
