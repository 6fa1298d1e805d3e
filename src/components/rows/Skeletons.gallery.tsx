import { View } from 'react-native';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { BalanceSkeleton, DepositNumberSkeleton, MenusSkeleton, ShabaSkeleton } from './HeaderSkeletons';
import {
  MyCardsSkeleton,
  MyDepositSkeleton,
  MyDestinationSkeleton,
  MyDeviceSkeleton,
  MyTransactionsSkeleton,
} from './RowSkeletons';

export const states = {
  deposit: () => (
    <View style={Common.cardContainer}>
      <MyDepositSkeleton />
    </View>
  ),
  card: () => (
    <View style={Common.cardContainer}>
      <MyCardsSkeleton />
    </View>
  ),
  destination: MyDestinationSkeleton,
  device: MyDeviceSkeleton,
  transaction: MyTransactionsSkeleton,
  header: () => (
    <View style={{ backgroundColor: Colors.primary, padding: 8 }}>
      <DepositNumberSkeleton />
    </View>
  ),
  account: () => (
    <View style={{ backgroundColor: Colors.light, paddingVertical: 16, gap: 8 }}>
      <BalanceSkeleton />
      <View style={{ paddingHorizontal: 32 }}>
        <ShabaSkeleton />
      </View>
      <MenusSkeleton />
    </View>
  ),
};
