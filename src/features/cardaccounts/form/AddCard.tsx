import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput, CustomText, DatePicker, NewModalSheet, SelectColor, type SheetHandle } from '@/components';
import { MAX_LENGTH_TITLE } from '@/core/constants/cards';
import type { Card } from '@/core/types/card';
import { findSubPattern } from '@/core/util/cards/faces';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { PAN_LENGTH, withDigits, withExpiry, type Draft } from './cardForm';
import { FormFace } from './FormFace';

interface Props {
  /** The card that is edited; undefined for a new one. */
  card?: Card;
  title: string;
  description: string;
  draft: Draft;
  onChange: (draft: Draft) => void;
}

const KEYBOARD_LEAVES_MS = 300;

/** The fields for a card's number, expiry date and colour, and for its title if `draft` has one. */
export const AddCard = ({ card, title, description, draft, onChange }: Props) => {
  const expirySheet = useRef<SheetHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const { digits } = draft;
  const color = draft.color ?? card?.color ?? undefined;
  const colors = findSubPattern(digits.slice(0, 6), digits.charAt(6), digits.charAt(7))?.availableColors;

  const onChangeNumberValue = (typed: string) => {
    onChange(withDigits(draft, typed));
    clearTimeout(timer.current);
    if (typed.length === PAN_LENGTH)
      timer.current = setTimeout(() => expirySheet.current?.present(), KEYBOARD_LEAVES_MS);
  };
  const onMonthYearChange = (month: string) => {
    onChange(withExpiry(draft, month));
    expirySheet.current?.dismiss();
  };

  return (
    <View style={styles.form}>
      <View style={styles.heading}>
        <CustomText role="heading" textMessage={title} fontSize={FontSize.large} />
        <CustomText textMessage={description} thin centred />
      </View>
      {!!card?.title && (
        <CommonInput
          label="عنوان کارت"
          placeholder="عنوان کارت خود را تغییر دهید."
          value={draft.title}
          onChangeText={(text) => onChange({ ...draft, title: text })}
          maxLength={MAX_LENGTH_TITLE}
          hasIcon={false}
          hasClose
        />
      )}
      <FormFace
        draft={draft}
        color={color}
        onDigits={onChangeNumberValue}
        onExpiryPress={() => expirySheet.current?.present()}
      />
      {colors && (
        <SelectColor
          // `SelectColor` reads its colours and its selection only on mount, and typing can change both.
          key={digits}
          colors={colors}
          pan={digits}
          currentColor={color}
          getSelectedColor={(chosen) => onChange({ ...draft, color: chosen })}
          style={styles.colors}
        />
      )}
      <NewModalSheet ref={expirySheet} snapPoints={['65%']} scrollable accessibilityLabel="تاریخ انقضا">
        <DatePicker onMonthYearChange={onMonthYearChange} />
      </NewModalSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACE_AROUND.large, padding: SPACE_AROUND.medium },
  heading: { alignItems: 'center', gap: SPACE_AROUND.xSmall },
  colors: { justifyContent: 'center' },
});
