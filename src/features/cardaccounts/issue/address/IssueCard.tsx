import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  CommonInput,
  DarkStatusBar,
  FormContainer,
  KeyboardAwareScrollView,
  PlaceField,
  type Place,
} from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { useCities, useProvinces } from '@/features/accountopening';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { FIELDS } from '../constants';
import type { Address } from '../types';
import { addressValidators } from '../validators';

interface Props {
  /** The address that was confirmed before, to be corrected. */
  confirmed?: Address;
  /** Called at every change. `validateField` checks that `value`, and shows what is wrong. */
  onPress?: (draft: { value: Address; validateField: () => boolean }) => void;
}

const check = ({ province, city, address, no, unit }: Address) =>
  addressValidators.validate({ province: province?.id?.toString(), city: city?.id?.toString(), address, no, unit });

const UNIT_MASK = { type: 'custom', options: { mask: '*'.repeat(30) } } as const;

/** The form for the address that a card is posted to. */
export const IssueCard = ({ confirmed = {}, onPress }: Props) => {
  const [value, setValue] = useState(confirmed);
  const [isChecked, setChecked] = useState(false);
  const provinces = useProvinces();
  const cities = useCities(value.province?.id);
  const validation = isChecked ? check(value) : undefined;

  useEffect(() => {
    const validateField = () => {
      setChecked(true);
      return check(value).isValid;
    };
    onPress?.({ value, validateField });
  }, [onPress, value]);

  const change = (fields: Address) => setValue((before) => ({ ...before, ...fields }));
  const chooseProvince = (province?: Place) =>
    change(province && province.id !== value.province?.id ? { province, city: undefined } : { province });

  const text = ({ name, label }: (typeof FIELDS)['ADDRESS' | 'NO' | 'UNIT']) => ({
    label,
    isRequiered: true,
    value: value[name] ?? '',
    onChangeText: (typed: string) => change({ [name]: typed }),
    hasClose: true,
    clear: () => change({ [name]: '' }),
    validation: validation?.[name],
  });

  return (
    <FormContainer title="مشخصات نشانی ارسال کارت" style={styles.form}>
      <PlaceField
        label={FIELDS.PROVINCE.label}
        places={provinces}
        value={value.province}
        validation={validation?.province}
        onChange={chooseProvince}
      />
      <PlaceField
        label={FIELDS.CITY.label}
        places={cities}
        value={value.city}
        validation={validation?.city}
        onChange={(city) => change({ city })}
      />
      <CommonInput {...text(FIELDS.ADDRESS)} multiline numberOfLines={5} height={80} maxLength={100} />
      <CommonInput {...text(FIELDS.NO)} maxLength={30} description="(مثال: پلاک ۷/بلوک ۷)" />
      {/* A mask in place of `maxLength`, because a unit can be "2-3". */}
      <CommonInput {...text(FIELDS.UNIT)} maskInput maskOptions={UNIT_MASK} keyboardType="numeric" />
    </FormContainer>
  );
};

/** The same form as a screen of its own. No page of the app opens it. */
export const IssueCardScreen = () => {
  const top = useAppSelector((state) => state.app.top);
  const bottom = useAppSelector((state) => state.app.bottom);
  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}>
      <DarkStatusBar />
      <IssueCard />
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.small, margin: SPACE_AROUND.medium },
  page: { backgroundColor: Colors.background },
});
