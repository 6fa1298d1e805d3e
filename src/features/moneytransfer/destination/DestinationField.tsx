import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { CustomText, Label } from '@/components';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { drivenByPhone } from '@/theme/motion';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { ClipboardValue } from './ClipboardValue';
import { DestinationInput } from './DestinationInput';

interface Props {
  inputValue: string;
  onInputChange: (text: string) => void;
}

const LABEL = 'مقصد (واریز به)';
const PULSE = { duration: 250, easing: Easing.elastic(1), ...drivenByPhone };

/** The card at the top of the sheet: the field, its hint, and the button that pastes a copied number. */
export const DestinationField = ({ inputValue, onInputChange }: Props) => {
  const [scale] = useState(() => new Animated.Value(1));
  const isMotionReduced = useReducedMotion();

  const onPastePress = (value: string) => {
    onInputChange(value);
    if (!isMotionReduced)
      Animated.sequence([1.2, 1].map((toValue) => Animated.timing(scale, { toValue, ...PULSE }))).start();
  };

  return (
    <View style={[Common.cardContainer, styles.card]}>
      <Label label={LABEL} />
      <DestinationInput label={LABEL} value={inputValue} onChangeText={onInputChange} scaleValue={scale} />
      <CustomText
        textMessage="سپرده، کارت یا شبا مقصد را وارد کنید یا از لیست زیر انتخاب نمایید."
        thin
        fontSize={FontSize.xxSmall}
        style={styles.hint}
      />
      <ClipboardValue inputValue={inputValue} onPastePress={onPastePress} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { margin: SPACE_AROUND.medium },
  hint: { marginStart: INNER_CARD_SPACE.xSmall, marginVertical: INNER_CARD_SPACE.xxSmall },
});
