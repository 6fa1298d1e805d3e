import { useContext, useEffect, useState } from 'react';
import { TourGuideAuxiliaryContext, type SheetHandle } from '@/components';
import { adtraceEventNames, eventNames, generatingAdtraceEvent, generatingAnalyticEvent } from '@/core/analytics';
import { ERROR_CODE } from '@/core/constants/errors';
import { endSession } from '@/core/endSession';
import { addEventListener, Events } from '@/core/events';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { NotSentError, serverError } from '@/core/net/errors';
import { onWhichErrorRefresh } from '@/core/net/failures';
import { session } from '@/core/session';
import { useAppSelector } from '@/core/statestore/store';
import { mergeSignIn, readSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { forbidScreenShot } from '@/core/util/device';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { back } from '@/platform/back';
import { keyboard } from '@/platform/keyboard';
import { IdentityCheck } from '../identity/IdentityCheck';
import { ResetPassword } from '../reset/ResetPassword';
import { AUTH_TEXTS } from '../texts';
import type { PasswordStepParams } from '../types';
import { logIn } from './logIn';
import { flawOf, WEAK_PASSWORD } from './newPassword';
import { EnterPassword, SetPassword } from './PasswordLayout';
import { registerAgain } from './registerAgain';
import { usePasswordEntry } from './usePasswordEntry';

const SignatureError = lazyScreen(() => import('./SignatureError'));

interface Props {
  /** False if the account has no password yet. */
  hasPassword?: boolean;
  /** True inside the splash screen, which already shows the logo. */
  noLogo?: boolean;
  route?: { params?: PasswordStepParams };
}

/** The biometric prompt waits until the animation of the splash screen has ended. */
const OWNER_IS_ASKED_MS = 200;
/** The keyboard closes before the sheet opens. */
const KEYBOARD_LEAVES_MS = 300;

const isIdentityOwed = (params: PasswordStepParams | undefined) =>
  params?.isAuthenticated === true || params?.fastAuthenticationRequestStatus === 'PENDING';

/** The last step of every sign-in. The password is typed or read from the keychain, and opens the app. */
export default function PasswordStep({ route, ...place }: Props) {
  const params = route?.params;
  const [hasPassword, setHasPassword] = useState(place.hasPassword ?? params?.hasPassword ?? false);
  const noLogo = place.noLogo ?? params?.noLogo ?? false;

  const policy = useAppSelector((state) => state.app.others.passwordPolicy);
  const { getFeatures } = useContext(TourGuideAuxiliaryContext);
  const isMounted = useIsMounted();
  const [confirmPassword, setConfirmPassword] = useState('');
  const [hasConfirmError, setHasConfirmError] = useState(false);
  const [owesIdentity, setOwesIdentity] = useState(isIdentityOwed(params));
  /** The bank's answer, if it no longer recognises this device. */
  const [deviceRefusal, setDeviceRefusal] = useState<ReturnType<typeof serverError>>();
  const [resetSheet, setResetSheet] = useState<SheetHandle>();

  useEffect(() => {
    void forbidScreenShot();
    void readSignIn().then((stored) => session.expect(stored?.nationalCode));
    // Back must not leave the password step.
    return back.listen(() => true);
  }, []);

  const choosesFirst = !hasPassword && !owesIdentity;
  useEffect(
    () =>
      addEventListener(Events.longAbsence, (isVeryLong) => {
        setConfirmPassword('');
        // Whoever comes back much later may be somebody else, and proves with a new code that the account is theirs.
        if (isVeryLong && choosesFirst) endSession(ROUTE_NAMES.splash);
      }),
    [choosesFirst],
  );

  /** Handles a failed login. The HTTP client has already told the customer of the error. */
  const dealWith = async (error: unknown) => {
    const refusal = serverError(error);
    if (error instanceof NotSentError) await registerAgain();
    else if (!hasPassword && refusal?.code === ERROR_CODE.incorrectPassword) {
      // The password was already set by an earlier login whose answer was lost. From now on the form asks for it, and
      // offers to reset it.
      await mergeSignIn({ hasPassword: true });
      setHasPassword(true);
    } else if (noLogo && onWhichErrorRefresh(refusal?.code)) setDeviceRefusal(refusal);
  };

  const loginWithPassword = async (password: string, isWanted: () => boolean) => {
    // The sheet of the identity check covers this form, but a keyboard can still reach it.
    if (owesIdentity) return;
    try {
      await logIn(password, { isWanted, getFeatures });
    } catch (error) {
      if (!isMounted.current) return;
      await dealWith(error);
      throw error;
    }
  };

  const checkNewPassword = (password: string) => {
    const flaw = flawOf(password, confirmPassword, policy?.pattern);
    if (flaw === 'weak') showToast(...WEAK_PASSWORD);
    setHasConfirmError(flaw === 'different');
    return !flaw;
  };

  // The prompt is shown only inside the splash screen, where the device may have stored the customer's password.
  const askOwnerAfter = params || !hasPassword ? undefined : OWNER_IS_ASKED_MS;
  const { biometryType, getPasswordByBiometric, ...field } = usePasswordEntry({
    logIn: async (entered, isWanted) => {
      try {
        if (hasPassword || checkNewPassword(entered)) await loginWithPassword(entered, isWanted);
      } finally {
        generatingAdtraceEvent(adtraceEventNames.login);
        generatingAnalyticEvent(eventNames.login);
      }
    },
    askOwnerAfter,
  });

  const sendOtpPassword = () => {
    keyboard.dismiss();
    field.onChangeText('');
    setTimeout(() => isMounted.current && resetSheet?.present(), KEYBOARD_LEAVES_MS);
  };

  const autoFocus = askOwnerAfter === undefined && !isIdentityOwed(params);

  return (
    <>
      {hasPassword ? (
        <EnterPassword
          {...field}
          autoFocus={autoFocus}
          noLogo={noLogo}
          biometryType={biometryType}
          getPasswordByBiometric={getPasswordByBiometric}
          sendOtpPassword={sendOtpPassword}
        />
      ) : (
        <SetPassword
          {...field}
          autoFocus={autoFocus}
          noLogo={noLogo}
          description={policy?.message || AUTH_TEXTS.fa.inputs.descriptions.password}
          confirmValue={confirmPassword}
          onConfirmChangeText={(text) => {
            setConfirmPassword(text);
            setHasConfirmError(false);
          }}
          hasConfirmError={hasConfirmError}
        />
      )}
      {params && isIdentityOwed(params) && <IdentityCheck params={params} onPassed={() => setOwesIdentity(false)} />}
      {deviceRefusal && <SignatureError getReference={(sheet) => sheet.present()} message={deviceRefusal.message} />}
      <ResetPassword getRef={setResetSheet} getCurrentPassword={field.onChangeText} />
    </>
  );
}
