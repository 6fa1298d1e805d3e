import { useEffect, useState } from 'react';
import { PaymentLayout, type SheetHandle } from '@/components';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { ResetPassword } from './ResetPassword';

/** The sheet for a new password as a route, which the bank can name in a message. It leaves with its sheet. */
export default function ResetPasswordScreen({ navigation }: ScreenProps<'resetPassword'>) {
  const [sheet, setSheet] = useState<SheetHandle>();
  useEffect(() => sheet && navigation.addListener('focus', sheet.present), [sheet, navigation]);
  useEffect(() => sheet?.present(), [sheet]);
  return (
    <PaymentLayout hasBack>
      <ResetPassword getRef={setSheet} onClose={() => navigation.isFocused() && goBack()} />
    </PaymentLayout>
  );
}
