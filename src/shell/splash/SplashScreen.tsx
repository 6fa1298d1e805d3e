/*
 * Loads the facts with `prepare`, lets `whereTo` derive the next step from them, and carries that
 * step out. A string as the answer is a problem, shown with a retry; an object holds the facts.
 * The password step and the update page are rendered in place, while a new sign-in waits for the
 * greeting and then replaces this screen. Putting an update off changes only local state, so the
 * step is derived again without another load.
 */
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useMemo, useState } from 'react';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type RouteParams } from '@/core/navigation/routeNames';
import { startSignInAfresh } from '@/core/storage/signIn';
import { useElapsed } from '@/core/hooks/useElapsed';
import { useLoad } from '@/core/hooks/useLoad';
import { useLocked } from '@/core/hooks/useLocked';
import { PasswordStep } from '@/features/signin';
import { crashReports } from '@/platform/crashreports';
import { Motion } from '@/theme/motion';
import { prepareTabs } from '../tabs/TabScreens';
import { storeOptionalDate } from '../update/optionalDate';
import { GREETING_MS } from './greeting';
import { prepare } from './prepare';
import { SplashTemplate } from './SplashTemplate';
import { whereTo } from './whereTo';

const ForceUpdate = lazyScreen(() => import('../update/ForceUpdate'));

/** A start that takes longer than this shows a loading indicator. */
const PATIENCE_MS = 2000;

interface Props {
  navigation: Pick<NativeStackNavigationProp<RouteParams, 'Splash'>, 'replace'>;
}

/** Loads the bank's configuration, at the app's start or before a new sign-in, then leads to the next step. */
export const SplashScreen = ({ navigation }: Props) => {
  const { data: answer, loading, reload } = useLoad(prepare);
  const retry = useLocked(reload);
  const isLong = useElapsed(PATIENCE_MS);
  const [isPutOff, setPutOff] = useState(false);

  // During a reload the previous answer counts neither as facts nor, further down, as a problem.
  const facts = typeof answer === 'object' && !loading ? answer : undefined;
  // Once put off, the facts look as if today's date had been read from storage: with `today` at 5,
  // `optionalUpdateDate` is 5. The memo keeps the same step object across other renders, such as
  // the one when patience runs out, which would otherwise restart the timer below.
  const step = useMemo(
    () => facts && whereTo(isPutOff ? { ...facts, putOff: { optionalUpdateDate: facts.today } } : facts),
    [facts, isPutOff],
  );

  // Code for later is loaded only after the step's animation, which it would slow down.
  useEffect(() => {
    if (!step) return undefined;
    const timer = setTimeout(() => {
      prepareTabs();
      crashReports.prepare();
    }, Motion.arrive.duration);
    return () => clearTimeout(timer);
  }, [step]);

  const isNewSignIn = step?.name === 'newSignIn';
  const signIn = facts?.signIn;
  // The cleanup covers both phases of leaving. Clearing the timer stops a greeting that hasn't
  // ended, so the stored sign-in isn't touched; the flag stops the navigation if the screen goes
  // while the record is being written.
  useEffect(() => {
    if (!isNewSignIn) return undefined;
    let isMounted = true;
    const leave = async () => {
      await startSignInAfresh(signIn ?? {});
      if (isMounted) navigation.replace(ROUTE_NAMES.nationalCodeScreen);
    };
    const timer = setTimeout(() => void leave(), GREETING_MS);
    return () => {
      isMounted = false;
      clearTimeout(timer);
    };
  }, [isNewSignIn, signIn, navigation]);

  // The date is stored before the state changes, so if storing fails, the update page stays.
  const putOff = async () => {
    await storeOptionalDate();
    setPutOff(true);
  };

  return (
    <>
      <SplashTemplate
        problem={typeof answer === 'string' && !loading ? answer : undefined}
        isSlow={isLong && loading}
        onRetry={retry}
      >
        {step?.name === 'password' && <PasswordStep hasPassword noLogo />}
      </SplashTemplate>
      {step?.name === 'update' && <ForceUpdate forceUpdate={facts?.forceUpdate} onCancel={putOff} />}
    </>
  );
};
