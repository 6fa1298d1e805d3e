import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Confirmation, PaymentLayout } from '@/components';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { back } from '@/platform/back';
import { AROUND_FORM, ResetForm } from './ResetForm';
import { usePasswordReset } from './usePasswordReset';

/** The form for a new password as a page of its own, which a message from the bank can open. */
export default function ResetPasswordScreen({ navigation }: ScreenProps<'resetPassword'>) {
  const [isLeaving, setLeaving] = useState(false);
  const { form } = usePasswordReset(() => navigation.isFocused() && goBack());

  const { loading } = form;
  // What has been sent can't be cancelled.
  const ask = useCallback(() => {
    setLeaving(!loading);
    return true;
  }, [loading]);
  useFocusEffect(useCallback(() => back.listen(ask), [ask]));

  return (
    <PaymentLayout
      title={AROUND_FORM.title}
      hasBack
      onBackPress={ask}
      button
      final
      buttonLabel={AROUND_FORM.save}
      onPress={form.resetPassword}
      loading={loading}
      contentStyle={{ padding: 0 }}
    >
      <ResetForm {...form} />
      <Confirmation
        modalVisible={isLeaving}
        description={AROUND_FORM.leave}
        onPress={goBack}
        onClose={() => setLeaving(false)}
      />
    </PaymentLayout>
  );
}
