import { useRef, useState } from 'react';
import { Button, Confirmation, TitledSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { AROUND_FORM, ResetForm } from './ResetForm';
import { usePasswordReset } from './usePasswordReset';

interface Props {
  getRef?: (handle: SheetHandle) => void;
  /** Called with the new password once the bank has accepted it. */
  getCurrentPassword?: (password: string) => void;
}

/** The sheet in which a customer who has forgotten the password sets a new one, with a code from an SMS. */
export const ResetPassword = ({ getRef, getCurrentPassword }: Props) => {
  const [showConfirmation, setShowConfirmation] = useState(false);
  const sheet = useRef<SheetHandle>(undefined);

  const close = () => {
    setShowConfirmation(false);
    sheet.current?.dismiss();
  };
  const { form, forget } = usePasswordReset((password) => {
    if (password) getCurrentPassword?.(password);
    close();
  });

  return (
    <>
      <TitledSheet
        getRef={(handle) => {
          sheet.current = handle;
          getRef?.(handle);
        }}
        title={AROUND_FORM.title}
        snapPoints={['90%']}
        stays
        busy={form.loading}
        backHandler={false}
        onClose={() => setShowConfirmation(true)}
        backgroundColor={Colors.background}
        contentContainerStyle={{ padding: 0 }}
        footer={<Button final buttonLabel={AROUND_FORM.save} onSubmit={form.resetPassword} isLoading={form.loading} />}
      >
        <ResetForm {...form} />
      </TitledSheet>
      <Confirmation
        modalVisible={showConfirmation}
        description={AROUND_FORM.leave}
        onPress={() => {
          close();
          forget();
        }}
        onClose={() => setShowConfirmation(false)}
      />
    </>
  );
};
