import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, DataList, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { dayOfMonth, type ProfitDay } from './days';

interface Props {
  day?: ProfitDay;
  validation?: FieldValidation;
  onChange: (day?: ProfitDay) => void;
}

export const ProfitDayField = ({ day, validation, onChange }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();
  return (
    <>
      <CommonInput
        pressable
        isRequiered
        icon="Calender"
        label="روز واریز سود"
        description="تاریخ روزی که می‌خواهید سود سپرده برای شما واریز گردد را مشخص کنید."
        value={day?.title}
        onPress={() => sheet.current?.present()}
        hasClose
        clear={() => onChange(undefined)}
        validation={validation}
        showErrorMessage={validation?.isInvalid}
      />
      <NewModalSheet
        ref={sheet}
        index={0}
        snapPoints={['70%']}
        indicator={false}
        scrollable
        contentContainerStyle={styles.days}
        headerComponent={<DetailHeader title="روز " subtitle="روز را انتخاب کنید." onClose={close} />}
      >
        <DataList
          data={dayOfMonth}
          dividerColor={Colors.light}
          onPress={(picked) => {
            onChange(picked);
            close();
          }}
        />
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  days: { padding: SPACE_AROUND.medium },
});
