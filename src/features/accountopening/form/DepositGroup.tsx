import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button, CommonInput, Tag } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { persianNumberToEnglish } from '@/core/util/digits';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { CustomerDefinitionApi } from '../api';
import { FIELDS } from './fields';
import { FormCard } from './FormCard';

/** A code that the bank has confirmed, with the name of its group; or none. */
export type GroupCode = { value: string; label: string } | { value: null; label?: undefined };

interface Props {
  /** Called on mount, after a successful check and after a deletion. */
  onPress: (group: GroupCode) => void;
  /** The code to start from. */
  initial?: GroupCode | null;
  /**
   * For a sheet with a "تایید" button: receives the function that this button calls first. It returns false while a
   * typed code hasn't been checked.
   */
  getValidateField?: Ref<() => boolean>;
  style?: StyleProp<ViewStyle>;
}

const { label: TITLE, description } = FIELDS.depositGroup;
const WRONG = 'کد معرف وارد شده درست نیست.';
const UNCHECKED = 'کد را با دکمه «بررسی» تایید کنید یا آن را پاک کنید.';

/** Asks for the code of the organisation through which the customer opens a deposit, and has the bank check it. */
export const DepositGroup = ({ onPress, initial, getValidateField, style }: Props) => {
  const [code, setCode] = useState(initial?.value ?? '');
  const [label, setLabel] = useState(initial?.label);
  const [problem, setProblem] = useState<string>();
  const edits = useRef(0);
  const isLocked = label !== undefined;

  useImperativeHandle(getValidateField, () => () => {
    if (isLocked || !code.trim()) return true;
    setProblem((shown) => shown ?? UNCHECKED);
    return false;
  });

  const reportInitial = useEffectEvent(() => onPress(initial ?? { value: null }));
  useEffect(() => {
    reportInitial();
    return () => {
      edits.current += 1;
    };
  }, []);

  const type = (text: string) => {
    edits.current += 1;
    setCode(persianNumberToEnglish(text));
    setProblem(undefined);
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
    setProblem(data?.valid ? undefined : WRONG);
    if (!data?.valid) return;
    const name = data.label || value;
    setLabel(name);
    onPress({ value, label: name });
  });

  return (
    <FormCard title={TITLE} style={style}>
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
          description={description}
          showErrorMessage={problem !== undefined}
          validation={{ message: problem }}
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
    </FormCard>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE_AROUND.xSmall },
  field: { flex: 1 },
  button: { height: 44, minHeight: 44 },
  buttonPlace: { width: 88 },
});
