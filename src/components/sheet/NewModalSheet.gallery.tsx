import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomText } from '@/components/text/CustomText';
import { DetailHeader } from './DetailHeader';
import { NewModalSheet } from './NewModalSheet';
import type { SheetHandle } from './types';

const Opened = () => {
  const [sheet, setSheet] = useState<SheetHandle>();
  return (
    <View>
      <Button buttonLabel="باز کردن" onSubmit={() => sheet?.present()} />
      <NewModalSheet
        getRef={setSheet}
        snapPoints={['45%']}
        index={0}
        indicator={false}
        headerComponent={<DetailHeader title="۹۰۱۷ ۲۲۷۸ ۳۰۴۱ ۶۸۱۵" subtitle="مشتری نمونه" onClose={() => sheet?.dismiss()} />}
      >
        <CustomText textMessage="سپرده‌های متصل کارت" style={{ padding: 16 }} />
      </NewModalSheet>
    </View>
  );
};

export const states = { sheet: Opened };
