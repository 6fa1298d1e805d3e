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
    // Not every phone can blur, and balances must not be read by whoever holds this one.
    <View style={styles.cover}>
      <DarkStatusBar />
      <AuthenticationModal onRequestClose={onSuccess} />
    </View>
  );
};

/** The password covers the app, but a print or a selection would still hold its texts. Phones have neither. */
const UNSEEN: object = { visibility: 'hidden' };

/** Stands around the whole app. Whoever comes back after a while finds it as it was left, behind the password. */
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
