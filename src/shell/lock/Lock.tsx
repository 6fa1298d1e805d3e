import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrivacyBlur } from '@/components/dialog/PrivacyBlur';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { UnderLock } from '@/components/input/UnderLock';
import { focus } from '@/components/sheet/focus';
import { AuthenticationModal } from '@/features/signin';
import { Colors } from '@/theme/colors';
import { useLock } from './useLock';

const ReLogin = ({ onSuccess }: { onSuccess: () => void }) => {
  const [giveFocusBack] = useState(focus.remember);
  useEffect(() => giveFocusBack, [giveFocusBack]);
  return (
    // An opaque background: not every phone can blur, and nobody may read the balances beneath the password.
    <View style={styles.cover}>
      <DarkStatusBar />
      <AuthenticationModal onRequestClose={onSuccess} />
    </View>
  );
};

/** In browsers only: beneath the password, texts could still be printed or selected. */
const UNSEEN: object = { visibility: 'hidden' };

/** Wraps the whole app. After an absence the password covers it, and everything beneath stays as it was. */
export const Lock = ({ children }: { children: ReactNode }) => {
  const { isLocked, unlock } = useLock();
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
      {isLocked && <ReLogin onSuccess={unlock} />}
      <PrivacyBlur />
    </>
  );
};

const styles = StyleSheet.create({
  app: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.background },
});
