import { useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { ButtonSheet, type SheetRef } from './ButtonSheet';
import { RenameSheet } from './RenameSheet';
import { TitledSheet } from './TitledSheet';
import type { SheetHandle } from './types';

/** A button that opens a sheet. */
const Opened = ({ label, children }: { label: string; children: (sheet: SheetRef) => ReactNode }) => {
  const sheet = useRef<SheetHandle>(null);
  return (
    <View>
      <Button buttonLabel={label} onSubmit={() => sheet.current?.present()} />
      {children(sheet)}
    </View>
  );
};

const RULES = 'سود سپرده هر ماه به حسابی که انتخاب کرده‌اید واریز می‌شود. '.repeat(30);

const Rename = () => {
  const [title, setTitle] = useState('خرج خانه');
  return (
    <Opened label={title}>
      {(sheet) => (
        <RenameSheet
          sheet={sheet}
          title="ویرایش عنوان سپرده"
          description="نامی بنویسید که سپرده را با آن بشناسید."
          label="عنوان سپرده"
          titleValue={title}
          onSave={(next) => {
            setTitle(next);
            sheet.current?.dismiss();
          }}
        />
      )}
    </Opened>
  );
};

export const states = {
  'to be read': () => (
    <Opened label="قوانین">
      {(sheet) => (
        <TitledSheet ref={sheet} title="قوانین سپرده" subtitle="بانک دوراوی" snapPoints={['60%']}>
          <CustomText textMessage={RULES} />
        </TitledSheet>
      )}
    </Opened>
  ),
  'with a button': () => (
    <Opened label="رفع راکدی">
      {(sheet) => (
        <ButtonSheet sheet={sheet} title="رفع راکدی" height="40%" onButtonPress={() => sheet.current?.dismiss()}>
          <CustomText textMessage="برداشت از این سپرده دوباره ممکن می‌شود." />
        </ButtonSheet>
      )}
    </Opened>
  ),
  busy: () => (
    <Opened label="در حال ارسال">
      {(sheet) => (
        <ButtonSheet
          sheet={sheet}
          title="بستن سپرده"
          height="40%"
          backgroundColor={Colors.background}
          busy
          onButtonPress={() => undefined}
        />
      )}
    </Opened>
  ),
  rename: Rename,
};
