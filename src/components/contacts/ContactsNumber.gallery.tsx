/*
 * Shows the contacts button beside the number it last gave. The button is missing where
 * `contactPicker` isn't available, which leaves just the text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { ContactsNumber } from './ContactsNumber';

const Field = () => {
  const [number, setNumber] = useState('');
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', padding: 16 }}>
      <CustomText textMessage={number || 'شماره موبایل'} />
      <ContactsNumber onPress={setNumber} />
    </View>
  );
};

export const states = { 'where the browser has contacts': () => <Field /> };
