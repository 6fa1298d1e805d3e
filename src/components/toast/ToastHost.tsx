import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Boundary } from '@/components/boundary/Boundary';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { toasts, type Toast as Message } from '@/core/toast';
import { Motion } from '@/theme/motion';
import { SPACE_AROUND } from '@/theme/sizes';
import { CopyToast } from './CopyToast';
import { Toast } from './Toast';

const SHOWN_FOR_MS = 4000;
const FROM_EDGE = 32;

const Layout = ({ message, hide }: { message: Message; hide: () => void }) => {
  if (message.type === 'success') return null;
  if (message.type === 'copy') return <CopyToast config={message} />;
  const press =
    message.onPress &&
    (() => {
      hide();
      message.onPress?.();
    });
  return <Toast config={{ ...message, onPress: press, hide }} />;
};

/** Renders the toasts over the whole app: over sheets, dialogs and the lock too. */
export const ToastHost = () => {
  const [message, setMessage] = useState<Message>();
  const [presence] = useState(() => new Animated.Value(0));
  const still = useReducedMotion();
  const insets = useSafeAreaInsets();

  const [host] = useState(() => {
    const show = (next?: Message) => {
      // A copy, so that the same message shown twice is animated twice.
      setMessage(next && { ...next });
    };
    return { show, hide: () => show() };
  });

  useEffect(() => toasts.addHost(host), [host]);

  useEffect(() => {
    if (!message) return;
    presence.setValue(still ? 1 : 0);
    Animated.timing(presence, { toValue: 1, ...Motion.arrive, ...(still && { duration: 0 }) }).start();
    // Needed on phones only. In browsers, screen readers announce elements with the role alert or status by themselves.
    AccessibilityInfo.announceForAccessibility([message.text1, message.text2].filter(Boolean).join('\n'));
    if (message.autoHide === false) return;
    // The next message may have come at this very moment.
    const hide = () => setMessage((shown) => (shown === message ? undefined : shown));
    const timer = setTimeout(hide, message.visibilityTime ?? SHOWN_FOR_MS);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- each message is animated once, whatever else changes
  }, [message]);

  const isLow = message?.position === 'bottom';
  const place = isLow ? { bottom: Math.max(FROM_EDGE, insets.bottom) } : { top: Math.max(FROM_EDGE, insets.top) };
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [isLow ? 40 : -40, 0] });
  return (
    <View style={[styles.place, place]} pointerEvents="box-none">
      {message && (
        <Animated.View
          role={message.type === 'error' ? 'alert' : 'status'}
          pointerEvents="box-none"
          style={{ opacity: presence, transform: [{ translateY }] }}
        >
          <Boundary resetKey={message}>
            <Layout message={message} hide={host.hide} />
          </Boundary>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', start: SPACE_AROUND.medium, end: SPACE_AROUND.medium, zIndex: 1000 },
});
