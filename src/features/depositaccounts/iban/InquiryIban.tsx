/*
 * Takes an IBAN, checks it on the phone, asks the bank for its owners and shows them below the
 * field. The typed text and the answer are separate states, and the answer carries the IBAN it was
 * asked for. An answer is drawn only while that IBAN equals the text in the field.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, Layouts } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import { findTypeOfNumber } from '@/core/util/accountNumbers';
import { keyboard } from '@/platform/keyboard';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositsApi } from '../api';
import type { IbanOwners } from '../types';
import { IbanOwner } from './IbanOwner';

/** Tells who owns the account of an IBAN, at any bank. */
export const InquiryIban = ({ route }: ScreenProps<'inquiryIban'>) => {
  const [iban, setIban] = useState('');
  const [answer, setAnswer] = useState<{ iban: string; owners: IbanOwners }>();

  const change = (text: string) => {
    setIban(text);
    // An owner must not stay on screen beside a number that is being edited.
    setAnswer(undefined);
  };

  const [inquiryIban, isAsking] = useLockedRequest(async () => {
    // Emptiness is tested first because it has its own message; an empty text would otherwise be
    // reported as a wrong number.
    if (!iban) return showToast('خطا', 'شماره شبا را لطفا وارد کنید.');
    if (findTypeOfNumber(iban) !== 'shaba') return showToast('خطا', 'شماره شبا وارد شده، اشتباه است.');
    keyboard.dismiss();
    // The same number can be submitted again without a change, so the previous owner is removed
    // here too.
    setAnswer(undefined);
    const { data: owners } = await DepositsApi.inquiryIban(iban);
    // `iban` is the value from the render in which the request began, not what the field holds
    // now. An answer without a first owner is not stored, and a toast tells that nobody was found.
    if (owners?.ownerList?.[0]) setAnswer({ iban, owners });
    else showToast('خطا', 'صاحب این شماره شبا پیدا نشد.');
  });

  return (
    <Layouts.ServicesLayout
      title={route.params?.title ?? 'استعلام شبا'}
      hasButton
      buttonLabel="استعلام شماره شبا"
      onSubmit={inquiryIban}
      loading={isAsking}
    >
      <CommonInput
        label="شماره شبا"
        placeholder="شماره شبا خود را وارد کنید."
        keyboardType="numeric"
        autoCapitalize="characters"
        value={iban}
        onChangeText={change}
        onSubmitEditing={() => void inquiryIban()}
        maxLength={26}
        hasIcon={false}
        hasClose
        style={styles.field}
      />
      {/* The IBAN can be edited before the answer comes. */}
      {answer?.iban === iban && <IbanOwner {...answer.owners} />}
    </Layouts.ServicesLayout>
  );
};

const styles = StyleSheet.create({
  field: { marginBottom: SPACE_AROUND.medium },
});
