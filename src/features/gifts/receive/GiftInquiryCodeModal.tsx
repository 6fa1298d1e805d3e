import { useRef, useState } from 'react';
import { ButtonSheet, sheets, type SheetHandle, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import { Colors } from '@/theme/colors';
import { PresentApi } from '../api';
import { SelectDepositModal } from '../parts/SelectDepositModal';
import type { Gift } from '../types';
import { CodeForm } from './CodeForm';
import { GiftCameraScanModal } from './GiftCameraScanModal';
import { GiftRevealModal } from './GiftRevealModal';

const HOW_TO_CHECK = 'لطفا در صورتحساب سپرده خود ببینید که مبلغ هدیه واریز شده است یا نه. اگر نشده، دوباره تلاش کنید.';

/** Receiving a gift: asks for its code, then for a deposit, and shows the gift. */
export const GiftInquiryCodeModal = ({ ref }: { ref: SheetRef }) => {
  const [code, setCode] = useState('');
  // The field can be edited during the check, so the code that was checked is kept apart from it, and is the one that
  // is redeemed.
  const [checked, setChecked] = useState<{ code: string; gift: Gift }>();
  const chooser = useRef<SheetHandle>(null);
  const camera = useRef<SheetHandle>(null);
  const reveal = useRef<SheetHandle>(null);
  const isRevealDue = useRef(false);

  const [verify, isVerifying] = useLockedRequest(async () => {
    if (!code) return;
    const { data: gift } = await PresentApi.getPresentInquiry(code);
    // Somebody who has opened the camera meanwhile wants to receive another gift.
    if (!ref.current?.isOpen() || camera.current?.isOpen()) return;
    setChecked({ code, gift });
    chooser.current?.present();
  });

  const onAnswered = () => {
    // After a long absence the sheets are closed, but the customer must still learn that the money has arrived.
    if (!ref.current?.isOpen()) return showToast('دریافت هدیه', 'مبلغ هدیه به سپرده شما واریز شد.', 'info');
    isRevealDue.current = true;
    sheets.dismissAll();
  };

  const activate = (accountNumber: string) =>
    checked &&
    sendMoney(PresentApi.activateDigitalGift({ accountNumber, presentActivationCode: checked.code }), {
      onAnswered,
      howToCheck: HOW_TO_CHECK,
    });

  const onDismiss = () => {
    setCode('');
    if (isRevealDue.current) reveal.current?.present();
    isRevealDue.current = false;
  };

  return (
    <>
      <ButtonSheet
        sheet={ref}
        height="95%"
        title="هدیه دیجیتال"
        backgroundColor={Colors.background}
        buttonLabel="تایید و ادامه"
        disabled={!code}
        onButtonPress={verify}
        busy={isVerifying}
        onDismiss={onDismiss}
      >
        <CodeForm
          code={code}
          onChange={setCode}
          onSubmit={() => void verify()}
          onScan={() => camera.current?.present()}
        />
      </ButtonSheet>
      <GiftCameraScanModal ref={camera} getValue={setCode} />
      <SelectDepositModal
        ref={chooser}
        modalSubtitle="یکی از سپرده‌های خود را برای دریافت مبلغ هدیه انتخاب کنید."
        inputDescription="مبلغ هدیه به این سپرده واریز می‌شود."
        onButtonPress={activate}
      />
      <GiftRevealModal ref={reveal} previewData={checked?.gift} />
    </>
  );
};
