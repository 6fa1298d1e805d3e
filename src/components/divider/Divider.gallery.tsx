import { View } from 'react-native';
import { Common } from '@/theme/common';
import { SIXTEEN_X } from '@/theme/sizes';
import { DashDivider } from './DashDivider';
import { Divider } from './Divider';

export const states = {
  'under texts': () => (
    <View style={Common.cardContainer}>
      <Divider left={0} />
    </View>
  ),
  'behind an icon': () => (
    <View style={Common.cardContainer}>
      <Divider left={SIXTEEN_X.third} />
    </View>
  ),
  dashed: () => (
    <View style={Common.cardContainer}>
      <DashDivider />
    </View>
  ),
};
