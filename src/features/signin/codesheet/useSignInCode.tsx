import { useRef, useState } from 'react';
import { NewModalSheet, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { startSignInAfresh } from '@/core/storage/signIn';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { keyboard } from '@/platform/keyboard';
import { AUTH_TEXTS } from '../texts';
import type { PasswordStepParams } from '../types';
import { CodeBar } from './CodeBar';
import { Confirmation } from './Confirmation';
import type { SentCode } from './types';

/** The sheet goes before the next screen comes. */
const SHEET_LEAVES_MS = 200;

/**
 * The way from a number that the customer has typed to the password step: has a code sent, and opens the sheet that
 * takes it. `send` answers with the code that was sent, or undefined when the screen goes another way.
 */
export const useSignInCode = (send: () => Promise<SentCode | undefined>) => {
  const [sent, setSent] = useState<SentCode>();
  const sheet = useRef<SheetHandle>(null);
  const isMounted = useIsMounted();
  const isSignedIn = useRef(false);
  const isLeaving = useRef(false);

  /** One SMS at a time, whatever asks for it, and none for a customer who is being led to the password. */
  const [login, isLoading] = useLockedRequest(async () => {
    if (isLeaving.current) return;
    isSignedIn.current = false;
    keyboard.dismiss();
    // No token of somebody else, or of a sign-in that broke off, may go with this one.
    await startSignInAfresh();
    const code = await send();
    // An SMS can be faster than the answer that tells of it.
    if (!code || !isMounted.current || isSignedIn.current) return;
    setSent(code);
    sheet.current?.present();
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
          isOpen={() => sheet.current?.isOpen() ?? false}
          onSignedIn={openPasswordStep}
        />
      )}
    </NewModalSheet>
  );

  return { isLoading, login, closeSheet: () => sheet.current?.close(), codeSheet };
};
