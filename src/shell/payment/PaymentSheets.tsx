import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, NewModalSheet, type SheetHandle } from '@/components';
import { addEventListener, Events } from '@/core/events';
import { untoldPayment } from '@/core/net/untoldPayment';
import { session } from '@/core/session';
import { darkenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

const UNKNOWN = 'وضعیت تراکنش نامشخص می باشد.';
const WARNING = 'لطفا قبل از تکرار تراکنش، در صورتحساب خود وضعیت برداشت یا عدم برداشت وجه را بررسی نمایید.';

const REST_MS = 1500;

/** False until `REST_MS` have passed since the last `restart`, which is called at each touch. */
function useRest() {
  const [isRested, setRested] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const restart = useCallback(() => {
    setRested(false);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setRested(true), REST_MS);
  }, []);
  return { isRested, restart };
}

/** The height of the warning's sheet with a short text, and that of its button with the space around it. */
const LOWEST = 390;
const FOOTER = 90;

/**
 * What `sendMoney` shows: that the customer has to wait, or that a payment's outcome is unknown. Unlike the shell's
 * other sheets they are not loaded lazily, since they are needed when the connection has failed.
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

  const [warning, setWarning] = useState(WARNING);
  const [textHeight, setTextHeight] = useState(0);
  const { isRested, restart } = useRest();
  useEffect(() => {
    const subscriptions = [
      // A new sign-in has closed every sheet, so a warning that wasn't confirmed is shown again.
      session.onOpened(() => void untoldPayment.warn()),
      addEventListener(Events.paymentUnknown, (howToCheck) => {
        setWarning(howToCheck || WARNING);
        restart();
        unknown.current?.present();
      }),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [restart]);

  const noteTouch = () => {
    if (!isRested) restart();
    return false;
  };
  const confirm = () => {
    void untoldPayment.forget(session.customer());
    unknown.current?.dismiss();
  };

  return (
    <>
      <NewModalSheet ref={wait} waitingFor="در حال انجام درخواست شما" backHandler={false} />
      {/* Only its button closes it: whoever taps or presses Back out of impatience must not miss it. */}
      <NewModalSheet
        ref={unknown}
        accessibilityLabel={UNKNOWN}
        // The end of the text says where to check, and mustn't be hidden behind the button.
        snapPoints={[Math.max(LOWEST, textHeight + FOOTER)]}
        index={0}
        indicator={false}
        backHandler={false}
        pressBehavior="none"
        enablePanDownToClose={false}
        scrollable
        contentContainerStyle={styles.page}
        footerButtons={
          // The sheet opens beneath the finger that has pressed the form's button, and another tap must not confirm it.
          <View onStartShouldSetResponderCapture={noteTouch}>
            <Button buttonLabel="متوجه شدم" onSubmit={confirm} disabled={!isRested} wrapperStyle={styles.button} />
          </View>
        }
      >
        <View style={styles.content} onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height)}>
          {/* An exclamation mark made of views, since a picture would have to be downloaded. */}
          <View aria-hidden style={styles.mark}>
            <View style={styles.stroke} />
            <View style={styles.dot} />
          </View>
          <CustomText
            role="heading"
            textMessage={UNKNOWN}
            color={darkenColor(Colors.gold, 0.5)}
            fontSize={FontSize.medium}
            centred
          />
          <CustomText textMessage={warning} centred />
        </View>
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  mark: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: Colors.gold,
  },
  stroke: { width: 7, height: 26, borderRadius: 4, backgroundColor: Colors.light },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.light },
  content: { alignItems: 'center', gap: SPACE_AROUND.medium, padding: SPACE_AROUND.large },
  button: { padding: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.large },
});
