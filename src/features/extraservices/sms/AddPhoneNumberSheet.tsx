import { useRef, useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import {
  Button,
  ButtonSheet,
  CommonInput,
  ContactsNumber,
  CustomText,
  TitledSheet,
  type SheetHandle,
} from '@/components';
import { MOBILE_INPUT } from '@/core/constants/inputs';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import { isMobileNumber, mobileNumberIn } from '@/core/util/mobileNumber';
import { TagColors } from '@/features/transactionhistory';
import { FontSize, IranSans } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { NumberRecord } from './api';
import { holds } from './subscription';
import { switchNumber, tellOutcome } from './switchNumber';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  accountNumber: string;
  availablePhoneNumbers: NumberRecord[];
  onRegistered: (number: NumberRecord) => void;
}

/** Asks for a new number, and then to confirm it: its owner will be told of every transaction of the deposit. */
export const AddPhoneNumberSheet = ({ sheet, accountNumber, availablePhoneNumbers, onRegistered }: Props) => {
  const firstColor = useAppSelector((state) => state.tags.tagColors[0]?.color ?? COLORS_TAG_KEYS.gray);
  const confirmation = useRef<SheetHandle>(null);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [color, setColor] = useState<string>(firstColor);
  const [message, setMessage] = useState<string>();

  const type = (text: string) => {
    setPhoneNumber(text);
    setMessage(undefined);
  };

  const forget = () => {
    type('');
    setColor(firstColor);
  };

  const checkNumber = () => {
    if (!isMobileNumber(phoneNumber)) setMessage('این شماره موبایل اشتباه‌است.');
    else if (holds(availablePhoneNumbers, phoneNumber)) setMessage('این شماره موبایل اضافه شده‌است.');
    else return true;
    return false;
  };
  const check = () => checkNumber() && confirmation.current?.present();

  const [register, isRegistering] = useLockedRequest(async () => {
    if (!checkNumber()) return confirmation.current?.dismiss();
    const state = await switchNumber(accountNumber, { phoneNumber, color }, 'on');
    tellOutcome(state, 'on');
    if (state === 'off') return;
    confirmation.current?.dismiss();
    sheet.current?.dismiss();
    onRegistered({ phoneNumber, color });
  });

  return (
    <>
      <ButtonSheet sheet={sheet} title="اضافه کردن شماره" height="80%" onButtonPress={check} onDismiss={forget}>
        <CommonInput
          label="شماره موبایل را وارد کنید"
          leftComponent={<ContactsNumber onPress={(number) => type(mobileNumberIn(number))} />}
          icon="Mobile"
          {...MOBILE_INPUT}
          value={phoneNumber}
          onChangeText={type}
          onSubmitEditing={check}
          hasClose
          showErrorMessage={message !== undefined}
          validation={{ message }}
        />
        <TagColors chosen={color} onChoose={setColor} />
      </ButtonSheet>
      <TitledSheet
        ref={confirmation}
        title="تایید شماره"
        snapPoints={[300]}
        contentContainerStyle={styles.words}
        busy={isRegistering}
        footer={<Button final buttonLabel="تایید و ادامه" onSubmit={register} isLoading={isRegistering} />}
      >
        <CustomText textMessage={phoneNumber} fontFamily={IranSans.medium} fontSize={FontSize.xxxLarge} centred />
        <CustomText textMessage="شماره همراه را بررسی کردم و درستی آن را تایید می‌کنم." thin centred />
      </TitledSheet>
    </>
  );
};

const styles = StyleSheet.create({
  words: { gap: SPACE_AROUND.xSmall },
});
