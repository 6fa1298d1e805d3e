import { useRef } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import type { SheetHandle } from '@/components/sheet/types';
import { ResetPassword } from './ResetPassword';

const Reset = () => {
  const sheet = useRef<SheetHandle>(undefined);
  return (
    <View style={{ padding: 16 }}>
      <Button buttonLabel="باز کردن" onSubmit={() => sheet.current?.present()} />
      <ResetPassword
        getRef={(handle) => {
          sheet.current = handle;
        }}
      />
    </View>
  );
};

export const states = { forgotten: () => <Reset /> };
