import { useRef } from 'react';
import { View } from 'react-native';
import { Button, type SheetHandle } from '@/components';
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
