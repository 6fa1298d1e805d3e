import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Button, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { TransactionsApi } from '@/features/transactionhistory';
import { keyboard } from '@/platform/keyboard';
import { SPACE_AROUND } from '@/theme/sizes';
import { CustomerInfo } from './CustomerInfo';
import { orderForContact } from './setup';
import { useSetupForm } from './useSetupForm';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  contactId: Id;
  /** Whose automatic transfer it is. */
  subtitle?: string;
}

/** Sets a saved destination's automatic transfer up anew. The book loads again by itself, as after every payment. */
export const SetupSheet = ({ sheet, contactId, subtitle }: Props) => {
  const form = useSetupForm();

  const close = () => {
    form.clear();
    sheet.current?.dismiss();
  };

  const confirm = () => {
    keyboard.dismiss();
    const values = form.check();
    if (!values) return undefined;
    return sendMoney(TransactionsApi.createAutomaticTransfer(orderForContact(values, contactId)), {
      onAnswered: () => {
        close();
        showToast('موفقیت آمیز', 'پرداخت خودکار ثبت شد.', 'info');
      },
    });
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
