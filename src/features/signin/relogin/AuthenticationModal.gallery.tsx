import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import AuthenticationModal from './AuthenticationModal';

const Away = () => {
  const [isLocked, setIsLocked] = useState(false);
  return (
    <View style={{ padding: 16 }}>
      <Button buttonLabel="باز کردن" onSubmit={() => setIsLocked(true)} />
      {isLocked && <AuthenticationModal onRequestClose={() => setIsLocked(false)} />}
    </View>
  );
};

export const states = { away: () => <Away /> };
