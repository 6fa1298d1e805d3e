/*
 * Renders `SubmitField` in its states on a coloured background. `Field` keeps the text in its own
 * state, so a given value is only the start.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Colors } from '@/theme/colors';
import { SubmitField } from './SubmitField';

/**
 * The props are spread last, so that `onSubmit={undefined}` removes the arrow, while leaving
 * `onSubmit` out keeps it.
 */
const Field = ({ value: given = '', ...props }: Partial<Parameters<typeof SubmitField>[0]>) => {
  const [value, setValue] = useState(given);
  return (
    <View style={{ padding: 32, backgroundColor: Colors.secondary }}>
      <SubmitField
        aria-label="کد ملی"
        icon="Profile"
        keyboardType="numeric"
        value={value}
        onChangeText={setValue}
        onSubmit={() => undefined}
        disabled={!value}
        {...props}
      />
    </View>
  );
};

export const states = {
  empty: () => <Field />,
  typed: () => <Field value="0012345679" />,
  loading: () => <Field value="0012345679" loading editable={false} />,
  wrong: () => <Field value="0012345678" color={Colors.danger} />,
  'without an arrow': () => <Field value="09120000001" icon="Mobile" onSubmit={undefined} />,
};
