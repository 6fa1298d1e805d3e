/*
 * Draws the code field in several sizes above a line that lists the complete codes it has
 * reported.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { OtpVerifications } from './OtpVerifications';

const Field = ({ cellCount, cellSize, message }: { cellCount: number; cellSize: number; message?: string }) => {
  // Codes are appended, so one that is reported twice also shows twice.
  const [codes, setCodes] = useState<string[]>([]);
  return (
    <View style={{ backgroundColor: Colors.light, padding: 16 }}>
      <OtpVerifications
        cellCount={cellCount}
        cellSize={cellSize}
        value={message}
        getValue={(code) => setCodes([...codes, code])}
      />
      <CustomText
        textMessage={codes.length > 0 ? `رسید: ${codes.join('، ')}` : 'کد را وارد کنید'}
        style={{ alignItems: 'center' }}
      />
    </View>
  );
};

/**
 * A message fills the cells through `value`, which doesn't call `getValue`. The line below
 * therefore keeps asking for a code until the customer changes the digits to another complete one.
 */
export const states = {
  'sign-in': () => <Field cellCount={4} cellSize={65} />,
  action: () => <Field cellCount={5} cellSize={52} />,
  'six digits': () => <Field cellCount={6} cellSize={52} />,
  'filled by a message': () => <Field cellCount={5} cellSize={52} message="48213" />,
};
