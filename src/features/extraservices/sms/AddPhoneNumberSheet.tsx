import { useRef, useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, ContactsNumber, CustomText, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import { isMobileNumber, mobileNumberIn } from '@/core/util/mobileNumber';
import { TagColors } from '@/features/transactionhistory';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { SheetButton } from '../SheetButton';
import type { NumberRecord } from './api';
import { holds } from './subscription';
import { switchNumber, tellOutcome } from './switchNumber';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  accountNumber: string;
  availablePhoneNumbers: NumberRecord[];
  onRegistered: (number: NumberRecord) => void;
}

/** Takes a new number, and has it checked once more: its owner will learn of every move on the deposit. */
export const AddPhoneNumberSheet = ({ sheet, accountNumber, availablePhoneNumbers, onRegistered }: Props) => {
  const firstColor = useAppSelector((state) => state.tags.tagColors[0]?.color ?? COLORS_TAG_KEYS.gray);
  const confirmation = useRef<SheetHandle>(null);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [color, setColor] = useState<string>(firstColor);
  const [message, setMessage] = useState<string>();

  const type = (text: string) => {
    setPhoneNumber(mobileNumberIn(text));
    setMessage(undefined);
  };

  const forget = () => {
    type('');
    setColor(firstColor);
  };

  const isNew = () => {
    if (!isMobileNumber(phoneNumber)) setMessage('این شماره موبایل اشتباه‌است.');
    else if (holds(availablePhoneNumbers, phoneNumber)) setMessage('این شماره موبایل اضافه شده‌است.');
    else return true;
    return false;
  };
  const check = () => isNew() && confirmation.current?.present();

  const [register, isRegistering] = useLockedRequest(async () => {
    if (!isNew()) return confirmation.current?.dismiss();
    const state = await switchNumber(accountNumber, { phoneNumber, color }, 'on');
    tellOutcome(state, 'on');
    if (state === 'off') return;
    confirmation.current?.dismiss();
    sheet.current?.dismiss();
    onRegistered({ phoneNumber, color });
  });

  return (
    <>
      <NewModalSheet
        ref={sheet}
        index={0}
        snapPoints={['80%']}
        indicator={false}
        scrollable
        contentContainerStyle={styles.content}
        headerComponent={<DetailHeader title="اضافه کردن شماره" onClose={() => sheet.current?.dismiss()} />}
        footerButtons={<SheetButton buttonLabel="تایید" onSubmit={check} />}
        onDismiss={forget}
      >
        <CommonInput
          label="شماره موبایل را وارد کنید"
          leftComponent={<ContactsNumber onPress={type} />}
          icon="Mobile"
          keyboardType="number-pad"
          value={phoneNumber}
          onChangeText={type}
          onSubmitEditing={check}
          hasClose
          clear={() => type('')}
          showErrorMessage={message !== undefined}
          validation={{ message }}
        />
        <TagColors chosen={color} onChoose={setColor} />
      </NewModalSheet>
      <NewModalSheet
        ref={confirmation}
        index={0}
        snapPoints={[300]}
        indicator={false}
        scrollable
        contentContainerStyle={styles.content}
        headerComponent={<DetailHeader title="تایید شماره" onClose={() => confirmation.current?.dismiss()} />}
        footerButtons={<SheetButton buttonLabel="تایید و ادامه" onSubmit={register} isLoading={isRegistering} />}
      >
        <CustomText
          textMessage={phoneNumber}
          fontFamily={IranSans.medium}
          fontSize={FontSize.xxxLarge}
          textStyle={styles.centred}
        />
        <CustomText
          textMessage="شماره همراه را بررسی کردم و درستی آن را تایید می‌کنم."
          fontFamily={VazirFont.thin}
          textStyle={styles.centred}
        />
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.xSmall },
  centred: { textAlign: 'center' },
});
