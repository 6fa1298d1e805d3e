import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Button, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { keyboard } from '@/platform/keyboard';
import { SPACE_AROUND } from '@/theme/sizes';
import type { DefaultValues } from '../types';
import { CustomerInfo } from './CustomerInfo';
import type { SetupValues } from './setup';
import { useSetupForm } from './useSetupForm';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  subtitle?: string;
  defaultValues?: DefaultValues;
  /** The form is valid and confirmed. It stays open until `close` empties and dismisses it. */
  onPress: (values: SetupValues, close: () => void) => unknown;
}

/** The form of an automatic transfer in a sheet of its own. It sends nothing. */
export const SetupFormSheet = ({ sheet, subtitle, defaultValues, onPress }: Props) => {
  const form = useSetupForm({ defaultValues });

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
    <NewModalSheet
      ref={sheet}
      snapPoints={['100%']}
      indicator={false}
      scrollable
      contentContainerStyle={styles.padded}
      headerComponent={<DetailHeader title="پرداخت خودکار" subtitle={subtitle} onClose={close} />}
      stickyFooter
      footerButtons={<Button buttonLabel="تایید" onSubmit={confirm} wrapperStyle={styles.padded} />}
    >
      <CustomerInfo form={form} />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  padded: { padding: SPACE_AROUND.medium },
});
