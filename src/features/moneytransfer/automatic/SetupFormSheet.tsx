import { ButtonSheet, type SheetRef } from '@/components';
import { keyboard } from '@/platform/keyboard';
import type { DefaultValues } from '../types';
import { CustomerInfo } from './CustomerInfo';
import type { Authorization, SetupValues } from './setup';
import { useSetupForm } from './useSetupForm';

interface Props {
  sheet: SheetRef;
  subtitle?: string;
  defaultValues?: DefaultValues;
  billInquiry?: Authorization;
  /** Called when the form is valid and confirmed. The sheet stays open until `close` empties and closes it. */
  onPress: (values: SetupValues, close: () => void) => unknown;
}

/** The form of an automatic transfer in a sheet of its own. Its parent sends the values. */
export const SetupFormSheet = ({ sheet, subtitle, defaultValues, billInquiry, onPress }: Props) => {
  const form = useSetupForm({ defaultValues, billInquiry });

  const close = () => {
    form.clear();
    sheet.current?.dismiss();
  };

  const confirm = () => {
    keyboard.dismiss();
    const values = form.check();
    return values && onPress(values, close);
  };

  return (
    <ButtonSheet
      sheet={sheet}
      title="پرداخت خودکار"
      subtitle={subtitle}
      height="100%"
      final
      onButtonPress={confirm}
      onClose={close}
    >
      <CustomerInfo form={form} />
    </ButtonSheet>
  );
};
