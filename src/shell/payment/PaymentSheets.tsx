import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomImage, CustomText, NewModalSheet, type SheetHandle } from '@/components';
import { addEventListener, Events } from '@/core/events';
import { darkenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

const UNKNOWN = 'وضعیت تراکنش نامشخص می باشد.';
const WARNING = 'لطفا قبل از تکرار تراکنش، در صورتحساب خود وضعیت برداشت یا عدم برداشت وجه را بررسی نمایید.';

/**
 * What `sendMoney` shows: the wait, and that a payment's fate is unknown. Unlike the other sheets of the shell they are
 * not loaded lazily, since they are needed when the connection has failed.
 */
export const PaymentSheets = () => {
  const wait = useRef<SheetHandle>(null);
  const unknown = useRef<SheetHandle>(null);

  useEffect(
    () =>
      addEventListener(Events.paymentUnderWay, (isUnderWay) =>
        isUnderWay ? wait.current?.present() : wait.current?.dismiss(),
      ),
    [],
  );
  useEffect(() => addEventListener(Events.paymentUnknown, () => unknown.current?.present()), []);

  return (
    <>
      <NewModalSheet ref={wait} waitingFor="در حال انجام تراکنش" backHandler={false} />
      {/* Only its button closes it: whoever taps or presses Back out of impatience must not miss it. */}
      <NewModalSheet
        ref={unknown}
        accessibilityLabel={UNKNOWN}
        snapPoints={[430]}
        index={0}
        indicator={false}
        backHandler={false}
        pressBehavior="none"
        enablePanDownToClose={false}
        scrollable
        footerButtons={
          <Button buttonLabel="متوجه شدم" onSubmit={() => unknown.current?.dismiss()} wrapperStyle={styles.button} />
        }
      >
        <View style={styles.content}>
          <CustomImage source={Images.unknown} width={120} height={120} />
          <CustomText
            role="heading"
            textMessage={UNKNOWN}
            color={darkenColor(Colors.gold, 0.5)}
            fontSize={FontSize.medium}
            textStyle={styles.centred}
          />
          <CustomText textMessage={WARNING} textStyle={styles.centred} />
        </View>
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACE_AROUND.medium, padding: SPACE_AROUND.large },
  centred: { textAlign: 'center' },
  button: { padding: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.large },
});
