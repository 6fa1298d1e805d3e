import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { CustomText, FlatList, FlatListHeader } from '@/components';
import { Common } from '@/theme/common';
import { setFontFamilyForValue, SmallPrint } from '@/theme/fonts';
import { Motion } from '@/theme/motion';
import { SIXTEEN_X, SPACE_AROUND } from '@/theme/sizes';
import type { IbanOwners } from '../types';

const Line = ({ item: { label, value = '' } }: { item: { label: string; value?: string } }) => (
  <View style={[Common.rowDirection, styles.line]}>
    <CustomText {...SmallPrint} textMessage={label} />
    <CustomText textMessage={value} fontFamily={setFontFamilyForValue(value)} style={styles.value} />
  </View>
);

/** The first owner of an account, its number and its bank. */
export const IbanOwner = ({ ownerList, accountNumber, bankName }: IbanOwners) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => Animated.timing(opacity, { ...Motion.fade, toValue: 1 }).start(), [opacity]);
  const { firstName, lastName } = ownerList?.[0] ?? {};
  const rows = [
    { label: 'مشتری', value: [firstName, lastName].filter(Boolean).join(' ') },
    { label: 'شماره حساب', value: accountNumber },
    { label: 'بانک', value: bankName },
  ].filter(({ value }) => value);
  return (
    <Animated.View role="status" style={{ opacity }}>
      <FlatList.CommonList
        data={rows}
        itemTemplate={Line}
        left={0}
        ListHeaderComponent={<FlatListHeader title="جزئیات" />}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  line: { gap: SPACE_AROUND.medium, paddingEnd: SIXTEEN_X.first },
  value: { flexShrink: 1 },
});
