import { useRef, useState } from 'react';
import { NewModalSheet, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { startSignInAfresh } from '@/core/storage/signIn';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { prepareFonts } from '@/platform/fonts';
import { keyboard } from '@/platform/keyboard';
import { IranSans } from '@/theme/fonts';
import { AUTH_TEXTS } from '../texts';
import type { PasswordStepParams } from '../types';
import { CodeBar } from './CodeBar';
import { Confirmation } from './Confirmation';
import type { SentCode } from './types';

/** The sheet closes before the next screen opens. */
const SHEET_LEAVES_MS = 200;

/**
 * Leads from the first forms of the sign-in to the password step: has a code sent by SMS, and opens the sheet that asks
 * for it. `send` resolves with the code's details, or with undefined if the screen continues in another way.
 */
export const useSignInCode = (send: () => Promise<SentCode | undefined>) => {
  const [sent, setSent] = useState<SentCode>();
  const sheet = useRef<SheetHandle>(null);
  const isMounted = useIsMounted();
  const isSignedIn = useRef(false);
  const isLeaving = useRef(false);

  /** Only one SMS is requested at a time, and none while the password step is being opened. */
  const [login, isLoading] = useLockedRequest(async () => {
    if (isLeaving.current) return;
    isSignedIn.current = false;
    const isAnotherCode = sheet.current?.isOpen();
    keyboard.dismiss();
    // For the phone number in the sheet. A text grows when its font comes.
    prepareFonts([IranSans.bold]);
    // Tokens of another customer, or of an unfinished sign-in, must not be sent with this one.
    await startSignInAfresh();
    const code = await send();
    // The SMS may arrive before this answer, and its code may already have signed the customer in.
    if (!code || !isMounted.current || isSignedIn.current) return;
    setSent(code);
    // Whoever has closed the sheet while another code was being sent wants to correct the number.
    if (!isAnotherCode || sheet.current?.isOpen()) sheet.current?.present();
  });

  const openPasswordStep = (params: PasswordStepParams) => {
    isSignedIn.current = true;
    isLeaving.current = true;
    sheet.current?.close();
    setTimeout(() => {
      isLeaving.current = false;
      if (isMounted.current) navigate(ROUTE_NAMES.setPasswordScreen, params);
    }, SHEET_LEAVES_MS);
  };

  const codeSheet = (
    <NewModalSheet
      ref={sheet}
      snapPoints={['80%']}
      indicator={false}
      pressBehavior="none"
      enablePanDownToClose={false}
      scrollable
      bottomOffset={5}
      headerComponent={<CodeBar title={AUTH_TEXTS.fa.confirmationCode.title} onBack={() => sheet.current?.close()} />}
    >
      {sent && (
        <Confirmation
          sent={sent}
          login={login}
          isSending={isLoading}
          isOpen={() => sheet.current?.isOpen() ?? false}
          onSignedIn={openPasswordStep}
        />
      )}
    </NewModalSheet>
  );

  return { isLoading, login, closeSheet: () => sheet.current?.close(), codeSheet };
};
