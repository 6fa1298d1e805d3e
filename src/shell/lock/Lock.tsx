import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrivacyBlur } from '@/components/dialog/PrivacyBlur';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { UnderLock } from '@/components/input/UnderLock';
import { focus } from '@/components/sheet/focus';
import { session } from '@/core/session';
import { AuthenticationModal } from '@/features/signin';
import { Colors } from '@/theme/colors';
import { useLock } from './useLock';

/** By then, whoever presses Enter twice has done so. */
const SECOND_ENTER_MS = 400;

const unlock = () => {
  // The session may have ended while the bank checked the password.
  if (session.isLocked()) session.open();
};

const ReLogin = () => {
  const [giveFocusBack] = useState(focus.remember);
  // Not at once: the second Enter would press the button beneath.
  useEffect(() => () => void setTimeout(giveFocusBack, SECOND_ENTER_MS), [giveFocusBack]);
  return (
    // An opaque background: not every phone can blur, and nobody may read the balances beneath the password.
    <View style={styles.cover}>
      <DarkStatusBar />
      <AuthenticationModal onRequestClose={unlock} />
    </View>
  );
};

/** In browsers only: beneath the password, texts could still be printed or selected. */
const UNSEEN: object = { visibility: 'hidden' };

/** Wraps the whole app. After an absence the password covers it, and everything beneath stays as it was. */
export const Lock = ({ children }: { children: ReactNode }) => {
  const isLocked = useLock();
  return (
    <>
      <View
        style={[styles.app, isLocked && UNSEEN]}
        {...{ inert: isLocked }}
        aria-hidden={isLocked}
        collapsable={false}
      >
        <UnderLock value={isLocked}>{children}</UnderLock>
      </View>
      {isLocked && <ReLogin />}
      <PrivacyBlur />
    </>
  );
};

const styles = StyleSheet.create({
  app: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.background },
});
