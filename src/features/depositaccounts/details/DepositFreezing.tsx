import { useNavigation } from '@react-navigation/native';
import { ButtonSheet, CustomText, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { goBack } from '@/core/navigation/navigation';
import { mayHaveBeenDone } from '@/core/net/errors';
import { DepositsApi } from '../api';

/** Brings a dormant deposit back into use. */
export const DepositFreezing = ({ sheet, accountNumber }: { sheet: SheetRef; accountNumber: string }) => {
  const navigation = useNavigation();
  const [unfreeze, isSending] = useLockedRequest(async () => {
    await DepositsApi.unfreezingDeposit({ accountNumber }).catch((error: unknown) => {
      // If the answer was lost, the deposit may have been reactivated, and this sheet would still call it dormant.
      if (mayHaveBeenDone(error)) sheet.current?.dismiss();
      throw error;
    });
    sheet.current?.dismiss();
    if (navigation.isFocused()) goBack();
  });
  return (
    <ButtonSheet final sheet={sheet} title="رفع راکدی" height={420} onButtonPress={unfreeze} busy={isSending}>
      <CustomText
        textMessage="سپرده شما در وضعیت راکدی است. برای استفاده مجدد از آن می‌توانید سپرده مورد نظر را از حالت راکدی خارج کرده و امکان واریز و برداشت به این سپرده را فراهم کنید."
        thin
      />
    </ButtonSheet>
  );
};
