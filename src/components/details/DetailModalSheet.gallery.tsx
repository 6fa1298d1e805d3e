/*
 * Shows the sheet of details with the actions of a card, with those of a receipt, and while
 * something is loading. The actions are fixed and do nothing when pressed.
 */
import { View } from 'react-native';
import { Colors } from '@/theme/colors';
import { DetailModalSheet } from './DetailModalSheet';

const nothing = () => undefined;

/**
 * `toggleValue` holds the name of a prop, here `favorite`, which the first state sets. `as const`
 * keeps the icon names as literal types instead of widening them to string.
 */
const card = {
  secondaryActoins: [
    { title: 'سپرده‌های متصل کارت', icon: 'Deposit', method: nothing },
    { title: 'شعبه', icon: 'Branch', method: nothing },
  ],
  otherActoins: [
    { title: 'منتخب', icon: 'Star', toggleIcon: 'StarFill', toggleValue: 'favorite', method: nothing },
    { title: 'ویرایش کارت', icon: 'Edit', method: nothing },
  ],
} as const;

/**
 * The `value` of a copy action is likewise a name: `originKey` and `shaba` stand at the end of
 * this object and are passed as props along with the actions. One main action and one other action
 * are disabled, to show them beside the enabled ones.
 */
const receipt = {
  mainActions: [
    { title: 'تصویر', icon: 'Share', method: nothing },
    { title: 'متن', icon: 'Edit', method: nothing },
    { title: 'منتخب', icon: 'Star', method: nothing, disabled: true },
    { title: 'کارت', icon: 'Card', method: nothing },
  ],
  copyActions: [
    {
      title: 'کپی شماره پیگیری',
      icon: 'CopyReference',
      value: 'originKey',
      message: 'شماره پیگیری کپی شد.',
      showValue: true,
    },
    { title: 'کپی شماره شبا', icon: 'CopyDeposit', value: 'shaba', message: 'شماره شبا کپی شد.', showValue: true },
    { title: 'کپی شرح', icon: 'CopyText', value: 'description', message: 'شرح کپی شد.' },
  ],
  otherActoins: [
    { title: 'چاپ', method: nothing },
    { title: 'ابطال', method: nothing, disabled: true },
  ],
  originKey: '140409120038',
  shaba: 'IR850990000000010204471001',
} as const;

/**
 * The negative margin lets the sheet reach 16 beyond its container on each side.
 */
const sheet = { margin: -16, backgroundColor: Colors.light };

export const states = {
  'of a card': () => (
    <View style={sheet}>
      <DetailModalSheet {...card} favorite />
    </View>
  ),
  'of a receipt': () => (
    <View style={sheet}>
      <DetailModalSheet {...receipt} />
    </View>
  ),
  // The same card actions as above, without `favorite`, so the two states differ in the star as
  // well.
  loading: () => (
    <View style={sheet}>
      <DetailModalSheet {...card} loading loadingDescription="در حال دانلود..." />
    </View>
  ),
};
