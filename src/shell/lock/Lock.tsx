import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Covered } from '@/components/dialog/Covered';
import { PrivacyBlur } from '@/components/dialog/PrivacyBlur';
import { AuthenticationModal } from '@/features/signin';
import { back } from '@/platform/back';
import { Colors } from '@/theme/colors';
import { useLock } from './useLock';

const ReLogin = ({ onSuccess }: { onSuccess: () => void }) => {
  // The page beneath must not answer.
  useEffect(() => back.listen(() => true), []);
  return (
    // Not every phone can blur, and balances must not be read by whoever holds this one.
    <View style={styles.cover}>
      <AuthenticationModal onRequestClose={onSuccess} />
    </View>
  );
};

/** Stands around the whole app. Whoever comes back after a while finds it as it was left, behind the password. */
export const Lock = ({ children }: { children: ReactNode }) => {
  const { isLocked, unlock } = useLock();
  return (
    <>
      <View style={styles.app} {...{ inert: isLocked }} aria-hidden={isLocked}>
        <Covered value={isLocked}>{children}</Covered>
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
