/*
 * Shows the signature pad with the picture it delivers, or with a note when nothing was drawn. The
 * box has a fixed height because the pad sizes itself with `flex: 1`.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { SignaturePad } from './SignaturePad';

const Pad = () => {
  const [picture, setPicture] = useState<string>();
  const [note, setNote] = useState('');
  return (
    <View style={{ height: 360 }}>
      <SignaturePad onOK={setPicture} onEmpty={() => setNote('امضایی کشیده نشده است.')} />
      <CustomText textMessage={note} />
      {picture ? (
        <Image source={{ uri: picture }} accessibilityLabel="امضا" resizeMode="contain" style={{ height: 80 }} />
      ) : null}
    </View>
  );
};

export const states = { pad: Pad };
