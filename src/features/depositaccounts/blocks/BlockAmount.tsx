import { useState } from 'react';
import { AmountField, ButtonSheet, CommonInput, CustomText, IsAllowed, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import { getMoney, isAmount } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { DepositsApi } from '../api';
import { filterDescription } from './form';
import { blocking, howToCheck } from './requests';

interface Props {
  sheet: SheetRef;
  accountNumber: string;
  /** How much can be withdrawn, and so be blocked. */
  balance?: number;
  afterBlocking: () => void;
}

/** Blocks a part of the balance, so that it can't be spent. */
export const BlockAmount = ({ sheet, accountNumber, balance, afterBlocking }: Props) => {
  const [amount, setAmount] = useState('');
  const [description, setDescription] = useState('');

  const close = () => sheet.current?.dismiss();
  const onSubmitPress = () =>
    sendMoney(DepositsApi.blockDeposit(blocking(accountNumber, amount, description)), {
      onAnswered: () => {
        close();
        showToast('مسدودی مبلغ', `${getMoney(amount)} ریال با موفقیت در حساب شما مسدود شد.`, 'info');
        afterBlocking();
      },
      onUnknown: close,
      howToCheck: howToCheck(accountNumber),
    });
  const forget = () => {
    setAmount('');
    setDescription('');
  };

  return (
    <ButtonSheet
      sheet={sheet}
      title="مبلغ مسدودی"
      height="80%"
      disabled={!Number(amount)}
      final
      onButtonPress={onSubmitPress}
      onDismiss={forget}
    >
      <CustomText
        {...SmallPrint}
        textMessage="در نظر داشته باشید با انجام عملیات مسدود سازی مبلغ مسدود شده به هیج عنوان قابل برداشت نمی باشد."
      />
      <IsAllowed mustHave={PERMISSION_KEYS.BLOCK_AMOUNT_DES}>
        <CommonInput
          label="توضیحات"
          icon="CopyText"
          value={description}
          onChangeText={(text) => setDescription(filterDescription(text))}
          maxLength={30}
          hasClose
        />
      </IsAllowed>
      <AmountField
        label="مبلغ مسدودی را وارد نمایید. (ریال)"
        amount={amount}
        onChange={setAmount}
        max={balance}
        tooMuch="مبلغ مسدودی نباید از موجودی قابل برداشت بیشتر باشد."
        description={amount && wordifyRialsInTomans(amount)}
        noteSize={FontSize.xSmall}
      />
      {isAmount(balance) && (
        <CustomText
          textMessage={`مبلغ قابل برداشت از این سپرده: ${getMoney(Math.max(balance - Number(amount), 0))} ریال`}
          fontSize={FontSize.xSmall}
        />
      )}
    </ButtonSheet>
  );
};
