import { useState } from 'react';
import { AUTH_TEXTS } from '../texts';
import { EnterPassword, SetPassword } from './PasswordLayout';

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

export const states = {
  known: () => <Enter />,
  loading: () => <Enter isLoading />,
  new: () => <Choose />,
  different: () => <Choose hasConfirmError />,
};
