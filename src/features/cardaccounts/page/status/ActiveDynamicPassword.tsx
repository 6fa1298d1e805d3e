import { useEffect, useRef } from 'react';
import { ButtonSheet, CopyRow, CustomText, type SheetHandle } from '@/components';
import { openOutside } from '@/core/openOutside';
import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import { appState } from '@/platform/appstate';
import { smsLink } from './smsLink';

interface Props {
  activationKey: string;
  smsNumber: string;
  /** Called when the sheet has closed. The parent then has to unmount it. */
  onClose: () => void;
}

/** Shows the activation key, which the bank sends only once. The sheet opens on mount. */
export const ActiveDynamicPassword = ({ activationKey, smsNumber, onClose }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);

  // A browser doesn't tell whether a link has opened the SMS app. So the key stays on the screen until this app has
  // gone to the background.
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
    <ButtonSheet
      sheet={sheet}
      title="روش ارسال کد فعال‌سازی"
      height={460}
      pressBehavior="none"
      buttonLabel="ارسال پیامک"
      onButtonPress={sendSms}
      onDismiss={onClose}
    >
      <CustomText
        textMessage={`با انتخاب کد زیر آن را کپی کنید و در صفحه پیام‌ها آن را به سرشماره ${smsNumber} ارسال کنید.`}
        thin
      />
      <CopyRow
        title="کپی کلید یک بار مصرف"
        value={activationKey}
        icon="Copy"
        onPress={() => copyToClipBoardWithRawValue(activationKey, 'کلید کپی شد.')}
      />
    </ButtonSheet>
  );
};
