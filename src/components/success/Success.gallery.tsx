/*
 * Shows the success card with one line of details, and the effect that lies over a card.
 */
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Common } from '@/theme/common';
import { ScreenEffect } from './ScreenEffect';
import { SuccessBox } from './SuccessBox';

export const states = {
  box: () => (
    <SuccessBox title="حساب با موفقیت افتتاح شد.">
      <CustomText textMessage="شماره سپرده: ۰۱۰۰۲۳۴۵۶۷۰۰۱" />
    </SuccessBox>
  ),
  // The effect fills its parent, so the card gets a height. Without `view` it would vanish after
  // playing once.
  effect: () => (
    <View style={[Common.cardContainer, { height: 300 }]}>
      <CustomText textMessage="تبریک" />
      <ScreenEffect view />
    </View>
  ),
};
