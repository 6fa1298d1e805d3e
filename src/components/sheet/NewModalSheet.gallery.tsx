import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CommonInput } from '@/components/input/CommonInput';
import { CustomText } from '@/components/text/CustomText';
import { showToast } from '@/core/toast';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { ActionHeader } from './ActionHeader';
import { DetailHeader } from './DetailHeader';
import { NewModalSheet } from './NewModalSheet';
import type { SheetHandle, SheetProps } from './types';

const padding = SPACE_AROUND.medium;
const Row = ({ text }: { text: string }) => (
  <CustomText
    textMessage={text}
    style={{ padding, marginBottom: padding, borderRadius: 14, backgroundColor: Colors.background }}
  />
);
const Note = ({ label, autoFocus }: { label: string; autoFocus?: boolean }) => {
  const [value, setValue] = useState('');
  return <CommonInput label={label} autoFocus={autoFocus} value={value} onChangeText={setValue} />;
};
const rows = Array.from({ length: 20 }, (_, index) => `شعبه ${index + 1}`);

/** A button that opens a sheet. */
const Sheet = ({ label, title, ...props }: SheetProps & { label: string; title?: string }) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  return (
    <View>
      <Button buttonLabel={label} onSubmit={() => sheet?.present()} />
      <NewModalSheet
        indicator={false}
        index={0}
        headerComponent={
          title && <DetailHeader title={title} subtitle="مشتری نمونه" onClose={() => sheet?.dismiss()} />
        }
        {...props}
        getRef={setSheet}
      />
    </View>
  );
};

export const states = {
  details: () => (
    <Sheet label="کارت" title="6815 3041 2278 9017" snapPoints={['45%']}>
      <View style={{ padding }}>
        <Row text="سپرده‌های متصل کارت" />
        <Row text="شعبه" />
      </View>
    </Sheet>
  ),
  stacked: () => (
    <Sheet label="حساب" title="حساب مبدا" snapPoints={['70%']}>
      <View style={{ padding }}>
        <Sheet label="شعبه" title="شعبه افتتاح" snapPoints={['40%']}>
          <View style={{ padding }}>
            <Button buttonLabel="خطا" onSubmit={() => showToast('خطا', 'شعبه پیدا نشد.')} />
          </View>
        </Sheet>
      </View>
    </Sheet>
  ),
  'refuses Back': () => (
    <Sheet
      label="در حال انتقال"
      title="انتقال"
      snapPoints={['30%']}
      backHandler={false}
      pressBehavior="none"
      enablePanDownToClose={false}
    />
  ),
  'two heights': () => (
    <Sheet
      label="فیلتر"
      index={1}
      snapPoints={['40%', '80%']}
      indicator
      headerComponent={<ActionHeader save saveLabel="تایید" />}
      footerButtons={<Button buttonLabel="اعمال" wrapperStyle={{ padding }} />}
    >
      <View style={{ padding }}>
        <Row text="همه تراکنش‌ها" />
      </View>
    </Sheet>
  ),
  scrolling: () => (
    <Sheet
      label="شعبه‌ها"
      snapPoints={['50%']}
      headerComponent="انتخاب شعبه"
      scrollable
      contentContainerStyle={{ padding }}
    >
      {rows.map((row) => (
        <Row key={row} text={row} />
      ))}
    </Sheet>
  ),
  typing: () => (
    <Sheet
      label="یادداشت"
      title="یادداشت"
      snapPoints={['60%']}
      scrollable
      contentContainerStyle={{ padding, gap: padding }}
      footerButtons={<Button buttonLabel="ثبت" wrapperStyle={{ padding }} />}
      stickyFooter
    >
      <Note label="عنوان" autoFocus />
      <Note label="توضیح" />
      <Note label="برچسب" />
    </Sheet>
  ),
  saving: () => <ActionHeader save loading />,
};
