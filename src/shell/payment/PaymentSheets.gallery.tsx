/*
 * Offers three states of the payment sheets for display. `Paying` runs `sendMoney` from a sheet
 * with the app's sheets mounted beside it, while the other two emit the event that opens the sheet
 * in question.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSheet, CustomText, type SheetHandle } from '@/components';
import { emitEvent, Events } from '@/core/events';
import { PAYA_TRANSFER } from '@/core/net/endpoints';
import { receiptOrder } from '@/core/net/moneyOrder';
import { sendMoney } from '@/core/net/sendMoney';
import { session } from '@/core/session';
import { SPACE_AROUND } from '@/theme/sizes';
import { AppSheets } from '../AppSheets';
import { PaymentSheets } from './PaymentSheets';

const After = ({ start }: { start: () => void }) => {
  // React runs a child's effects before its parent's, so PaymentSheets is already listening when
  // `start` emits. An event emitted during rendering would be missed.
  useEffect(start, [start]);
  return <PaymentSheets />;
};

/** A sheet that pays, with a code where the bank wants one. */
const Paying = () => {
  const sheet = useRef<SheetHandle>(null);
  const [reference, setReference] = useState<string>();
  useEffect(() => {
    session.open();
    sheet.current?.present();
  }, []);

  const pay = () =>
    sendMoney(receiptOrder(PAYA_TRANSFER, { amount: 1_250_000 }), {
      otpType: 'TRANSFER_PAYA',
      // Closes the paying sheet first, so that the reference can be seen on the page beneath.
      onAnswered: ({ originKey }) => {
        sheet.current?.dismiss();
        setReference(originKey);
      },
    });

  return (
    <View style={styles.page}>
      {reference && <CustomText textMessage={`شماره پیگیری ${reference}`} />}
      <ButtonSheet sheet={sheet} title="انتقال پایا" height="40%" buttonLabel="تایید و انتقال" onButtonPress={pay} />
      <AppSheets />
    </View>
  );
};

/**
 * No event with false follows, so the waiting sheet stays open.
 */
const showWait = () => emitEvent(Events.paymentUnderWay, true);
/**
 * Without a text of its own the event brings up the default warning.
 */
const showUnknown = () => emitEvent(Events.paymentUnknown);

export const states = {
  'from a sheet': Paying,
  waiting: () => <After start={showWait} />,
  unknown: () => <After start={showUnknown} />,
};

const styles = StyleSheet.create({ page: { padding: SPACE_AROUND.medium } });
