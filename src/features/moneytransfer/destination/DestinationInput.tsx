import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Button, CloseButton, CustomTextInput, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import { width } from '@/core/constants/device';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { useKeyboardSwitch } from '../parts/useKeyboardSwitch';
import { maskFor } from './typedNumber';

interface Props {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Enlarges the text for a moment after a paste. */
  scaleValue: Animated.Value;
}

const TOUR = TourGuideElements.transfer.destinationModal;

/** A field for the number of a card, deposit or IBAN, or for a name. Each has its own mask. */
export const DestinationInput = ({ label, value, onChangeText, scaleValue }: Props) => {
  const { field, isNumeric, changeKeyboard } = useKeyboardSwitch();
  const [isFocused, setFocused] = useState(false);

  return (
    <View style={[styles.row, isFocused && styles.focused]}>
      <TourGuideAuxiliaryStep elementName={TOUR.changeKeyboard} tourKey={TOUR.tourKey} maskOffset={SPACE_AROUND.small}>
        <Button
          type="ICON"
          icon={isNumeric ? 'AlphabetKeyboard' : 'NumberKeyboard2'}
          color={Colors.lightDark}
          onPress={changeKeyboard}
          accessibilityLabel={isNumeric ? 'صفحه‌کلید حروف' : 'صفحه‌کلید اعداد'}
        />
      </TourGuideAuxiliaryStep>
      <Animated.View style={[styles.field, { transform: [{ scale: scaleValue }] }]}>
        <CustomTextInput
          ref={field}
          aria-label={label}
          value={value}
          mask={maskFor}
          onChangeText={onChangeText}
          placeholder="نوشتن یا جستجوی مقصد (سپرده، کارت یا شبا)"
          keyboardType={isNumeric ? 'numeric' : 'default'}
          returnKeyType="done"
          autoComplete="off"
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[styles.text, value ? styles.typed : styles.placeholder]}
        />
      </Animated.View>
      {!!value && <CloseButton onPress={() => onChangeText('')} />}
    </View>
  );
};

const HEIGHT = 50;
/** On a narrow screen an IBAN and the placeholder don't fit at the usual font size. */
const IS_NARROW = width < 360;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    height: HEIGHT,
    paddingHorizontal: INNER_CARD_SPACE.small,
    borderWidth: 1,
    borderRadius: ROUND.small,
    borderColor: Colors.background,
    backgroundColor: Colors.background,
  },
  focused: { borderColor: Colors.secondary },
  field: { flex: 1 },
  text: { height: HEIGHT, width: '100%' },
  typed: { fontFamily: VazirFont.medium, fontSize: IS_NARROW ? 13 : FontSize.medium },
  placeholder: { fontSize: IS_NARROW ? FontSize.xxSmall : FontSize.xSmall },
});
