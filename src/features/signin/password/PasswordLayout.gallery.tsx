import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Button, type SheetHandle } from '@/components';
import { AUTH_TEXTS } from '../texts';
import { EnterPassword, SetPassword } from './PasswordLayout';
import SignatureError from './SignatureError';

const nothing = () => undefined;

const Enter = (props: { isLoading?: boolean }) => {
  const [value, setValue] = useState('tavoro123');
  return (
    <EnterPassword
      value={value}
      onChangeText={setValue}
      onSubmit={nothing}
      isLoading={false}
      noLogo={false}
      biometryType="Fingerprint"
      getPasswordByBiometric={nothing}
      sendOtpPassword={nothing}
      {...props}
    />
  );
};

const Choose = ({ hasConfirmError = false }) => {
  const [value, setValue] = useState('');
  const [confirmValue, setConfirmValue] = useState(hasConfirmError ? 'tavoro123' : '');
  return (
    <SetPassword
      value={value}
      onChangeText={setValue}
      confirmValue={confirmValue}
      onConfirmChangeText={setConfirmValue}
      onSubmit={nothing}
      isLoading={false}
      noLogo={false}
      description={AUTH_TEXTS.fa.inputs.descriptions.password}
      hasConfirmError={hasConfirmError}
    />
  );
};

const Refused = () => {
  const sheet = useRef<SheetHandle>(undefined);
  return (
    <View style={{ padding: 16 }}>
      <Button buttonLabel="باز کردن" onSubmit={() => sheet.current?.present()} />
      <SignatureError
        getReference={(handle) => {
          sheet.current = handle;
        }}
        message="این دستگاه برای شما فعال نیست."
      />
    </View>
  );
};

export const states = {
  known: () => <Enter />,
  loading: () => <Enter isLoading />,
  new: () => <Choose />,
  different: () => <Choose hasConfirmError />,
  refused: () => <Refused />,
};
