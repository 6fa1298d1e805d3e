import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomText } from '@/components/text/CustomText';
import { BUTTON_TYPES } from '@/core/constants/inputs';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

/** In place of a page that can't be shown. */
export const PageProblem = ({ onRetry }: { onRetry?: () => unknown }) => (
  <View role="alert" style={styles.page}>
    <CustomText textMessage="صفحه باز نشد" fontSize={FontSize.medium} />
    <CustomText
      textMessage={onRetry ? 'چند لحظه بعد دوباره تلاش کنید.' : 'نشانی این صفحه در دسترس نیست.'}
      color={Colors.lightDark}
      fontFamily={VazirFont.thin}
      textStyle={styles.centred}
    />
    {onRetry && <Button type={BUTTON_TYPES.secondary} buttonLabel="تلاش مجدد" onSubmit={onRetry} wrapperStyle={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    padding: SPACE_AROUND.large,
    backgroundColor: Colors.light,
  },
  centred: { textAlign: 'center' },
  button: { minWidth: 160, marginTop: SPACE_AROUND.medium },
});
