/*
 * Draws a message as one row: an icon, the texts, which can be pressed, and a close button. It
 * keeps no state and no time: ToastHost decides how long it is shown, and passes an onPress that
 * hides the toast before it runs the message's own action. The close button lies outside the
 * pressable part, so closing doesn't run that action.
 */
import { View } from 'react-native';
import { CloseButton } from '@/components/button/CloseButton';
import { Blur } from '@/components/dialog/Blur';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { IS_IOS } from '@/core/constants/device';
import type { Toast as Message } from '@/core/toast';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { styles } from './styles';

/** A message to the customer: an error or something else. */
export const Toast = ({ config }: { config: Message & { hide: () => void } }) => {
  const { type, text1, text2, onPress, hide } = config;
  // Only "error" gets the danger look; every other type is drawn with the tick.
  const isError = type === 'error';
  const mark = isError ? Colors.danger : Colors.primary;
  // With "box-none" the row itself takes no presses, but its children can. The blur comes first so
  // that it is painted behind the rest.
  return (
    <View style={styles.container} pointerEvents="box-none">
      {IS_IOS && (
        <View style={styles.blur} pointerEvents="none">
          <Blur tint="light" />
        </View>
      )}
      {/* The icon covers the title bar's back arrow, which can still be pressed. */}
      <View style={styles.mark} pointerEvents="none">
        <Svg name={isError ? 'Danger' : 'Tick'} size={22} color={mark} />
      </View>
      <Press onPress={onPress} role={onPress ? 'button' : 'none'} style={styles.message}>
        <View style={styles.divider} />
        <View style={styles.texts}>
          {text1 ? (
            <CustomText textMessage={text1} color={isError ? Colors.danger : Colors.dark} fontSize={FontSize.xSmall} />
          ) : null}
          {text2 ? <CustomText textMessage={text2} color={Colors.lightDark} fontSize={FontSize.xxSmall} /> : null}
        </View>
      </Press>
      <CloseButton
        name="Close"
        size={12}
        color={Colors.lightDark}
        stroke={Colors.lightDark}
        onPress={hide}
        container={styles.close}
      />
    </View>
  );
};
