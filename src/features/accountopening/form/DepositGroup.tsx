import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, CommonInput, FlatListHeader, Tag } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { persianNumberToEnglish } from '@/core/util/digits';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { CustomerDefinitionApi } from '../api';

/** A code that the bank has confirmed, with the name of its group; or none. */
export type GroupCode = { value: string; label: string } | { value: null; label?: undefined };

interface Props {
  /** Called on mount, after a successful check and after a deletion. */
  onPress: (group: GroupCode) => void;
  style?: StyleProp<ViewStyle>;
}

const TITLE = 'کد سازمان یا گروه';

/** Asks for the code of the organisation through which the customer opens a deposit, and has the bank check it. */
export const DepositGroup = ({ onPress, style }: Props) => {
  const [code, setCode] = useState('');
  const [label, setLabel] = useState<string>();
  const [isWrong, setWrong] = useState(false);
  const edits = useRef(0);
  const isLocked = label !== undefined;

  const reportNone = useEffectEvent(() => onPress({ value: null }));
  useEffect(() => {
    reportNone();
    return () => {
      edits.current += 1;
    };
  }, []);

  const type = (text: string) => {
    edits.current += 1;
    setCode(persianNumberToEnglish(text));
    setWrong(false);
    setLabel(undefined);
  };

  const onDelete = () => {
    type('');
    onPress({ value: null });
  };

  const [validateDepositCode, isChecking] = useLockedRequest(async () => {
    keyboard.dismiss();
    const asked = edits.current;
    const value = code.trim();
    const { data } = await CustomerDefinitionApi.validateDepositGroup(value);
    // The answer is about the code that was sent, not about what has been typed since.
    if (asked !== edits.current) return;
    setWrong(!data?.valid);
    if (!data?.valid) return;
    const name = data.label || value;
    setLabel(name);
    onPress({ value, label: name });
  });

  return (
    <View style={[Common.cardContainer, styles.card, style]}>
      <FlatListHeader title={TITLE} />
      <View style={styles.row}>
        <CommonInput
          aria-label={TITLE}
          hasIcon={false}
          autoCapitalize="none"
          autoCorrect={false}
          value={code}
          onChangeText={type}
          onSubmitEditing={() => void validateDepositCode()}
          disable={isLocked}
          hasClose={!isLocked}
          clear={onDelete}
          description="در صورتی که از طرف سازمان یا شرکتی به صورت گروهی افتتاح سپرده می‌کنید، این کد را وارد کنید."
          showErrorMessage={isWrong}
          validation={{ message: 'کد معرف وارد شده درست نیست.' }}
          style={styles.field}
        />
        <Button
          buttonLabel="بررسی"
          onSubmit={validateDepositCode}
          disabled={isLocked}
          isLoading={isChecking}
          noShadow
          style={styles.button}
          wrapperStyle={styles.buttonPlace}
        />
      </View>
      {isLocked && <Tag label={label} color={Colors.secondary} icon="Close" onPress={onDelete} />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.small, paddingBottom: SPACE_AROUND.medium },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE_AROUND.xSmall },
  field: { flex: 1 },
  button: { height: 44, minHeight: 44 },
  buttonPlace: { width: 88 },
});
