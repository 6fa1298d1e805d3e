import { Pressable, StyleSheet } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND } from '@/theme/sizes';

interface Props {
  title: string;
  onSubmit: () => void;
  disabled?: boolean;
}

export const Button = ({ title, onSubmit, disabled = false }: Props) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onSubmit}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && styles.disabled]}
  >
    <CustomText textMessage={title} color={Colors.light} fontSize={FontSize.medium} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    backgroundColor: Colors.button,
    boxShadow: '0 5px 13px rgba(0, 145, 62, 0.4)',
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4, boxShadow: 'none' },
});
