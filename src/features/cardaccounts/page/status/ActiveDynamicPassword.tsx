import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Button, CopyRow, CustomText, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { openOutside } from '@/core/openOutside';
import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import { appState } from '@/platform/appstate';
import { VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { smsLink } from './smsLink';

interface Props {
  activationKey: string;
  smsNumber: string;
  /** The sheet is out of sight: unmount it. */
  onClose: () => void;
}

/** Shows the key that the bank gives only once. It opens when it is mounted. */
export const ActiveDynamicPassword = ({ activationKey, smsNumber, onClose }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  const dismiss = () => sheet.current?.dismiss();

  // A browser doesn't tell whether any program took the link: the key stays until the composer has covered the app.
  const awaitsComposer = useRef(false);
  useEffect(
    () =>
      appState.listen((state) => {
        if (state === 'background' && awaitsComposer.current) sheet.current?.dismiss();
      }),
    [],
  );
  const sendSms = async () => {
    awaitsComposer.current = true;
    awaitsComposer.current = await openOutside(smsLink(smsNumber, activationKey));
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['55%']}
      indicator={false}
      scrollable
      pressBehavior="none"
      contentContainerStyle={styles.content}
      onDismiss={onClose}
      headerComponent={<DetailHeader title="روش ارسال کد فعال‌سازی" onClose={dismiss} />}
      stickyFooter
      stickyFooterStyle={styles.footer}
      footerButtons={<Button buttonLabel="ارسال پیامک" onSubmit={sendSms} />}
    >
      <CustomText
        textMessage={`با انتخاب کد زیر آن را کپی کنید و در صفحه پیام‌ها آن را به سرشماره ${smsNumber} ارسال کنید.`}
        fontFamily={VazirFont.thin}
      />
      <CopyRow
        title="کپی کلید یک بار مصرف"
        value={activationKey}
        icon="Copy"
        onPress={() => copyToClipBoardWithRawValue(activationKey, 'کلید کپی شد.')}
      />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  footer: { padding: SPACE_AROUND.medium },
});
