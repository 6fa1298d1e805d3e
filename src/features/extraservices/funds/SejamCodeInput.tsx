import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CommonInput, FlatListHeader, Timer } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import type { Id } from '@/core/types/common';
import { persianNumberToEnglish } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { InvestmentApi } from './api';

const CODE_LENGTH = 5;
const CODE_LIFE_SECONDS = 600;

interface Props {
  dsCode: Id;
  value: string;
  onChange: (code: string) => void;
}

export const SejamCodeInput = ({ dsCode, value, onChange }: Props) => {
  const [wasSent, setSent] = useState(false);
  const [requestCode, isRequesting] = useLockedRequest(async () => {
    setSent(false);
    await InvestmentApi.sendKycOtp({ dsCode });
    setSent(true);
  });

  return (
    <View style={[Common.shadow, styles.card]}>
      <FlatListHeader title="اطلاعات سجام" marginLeft={0} />
      <View style={styles.fields}>
        <View style={styles.request}>
          {isRequesting ? (
            <ActivityIndicator color={Colors.primary} aria-label="لطفا صبر کنید" />
          ) : (
            <Timer
              start={wasSent}
              secondsRemaining={CODE_LIFE_SECONDS}
              buttonLable="درخواست کد سجام"
              buttonStyle
              hasIcon
              onPress={requestCode}
            />
          )}
        </View>
        <CommonInput
          label="کد اعتبارسنجی سجام"
          description="کد فرستاده شده به شماره ثبت شده در سجام را وارد کنید."
          isRequiered
          hasIcon={false}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={CODE_LENGTH}
          value={value}
          onChangeText={(text) => onChange(persianNumberToEnglish(text))}
          hasClose
          clear={() => onChange('')}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.light, borderRadius: ROUND.medium },
  fields: { paddingHorizontal: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
  request: { minHeight: 36, alignItems: 'flex-end', justifyContent: 'center' },
});
