import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Lottie, Press, Svg } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import { countUnread } from '@/features/usersettings';
import { getUnreadMessage } from '@/core/statestore/app/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { Animations } from '@/theme/animations';
import { Colors } from '@/theme/colors';
import { IranSans } from '@/theme/fonts';
import { useAfterWidgets } from '../frame/useAfterWidgets';

const RINGS_FOR_MS = 2000;

/** Asks the bank once for the number of unread messages. Afterwards the inbox updates it. */
const useUnreadMessages = () => {
  const dispatch = useAppDispatch();
  const count = useAppSelector((state) => state.app.unreadMessage);
  const [isRinging, setRinging] = useState(false);
  const isAfterWidgets = useAfterWidgets();

  useEffect(() => {
    if (!isAfterWidgets) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isHere = true;
    const ring = () => {
      if (!isHere) return;
      setRinging(true);
      timer = setTimeout(() => setRinging(false), RINGS_FOR_MS);
    };
    void dispatch(countUnread())
      .catch((error: unknown) => {
        reportUnlessTold(error);
        if (isHere) dispatch(getUnreadMessage(0));
      })
      .then(ring);
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [dispatch, isAfterWidgets]);

  return { count, isRinging: isRinging && count > 0 };
};

/** Opens the messages of the bank, and rings if some are unread. */
export const Bell = () => {
  const { count, isRinging } = useUnreadMessages();
  // A browser has to download the animation player first, so until then, and while the bell doesn't ring, it is an
  // icon.
  const [canSwing, setCanSwing] = useState(false);
  return (
    <Press
      onPress={() => navigate(ROUTE_NAMES.notifications)}
      wide
      aria-label={count ? `پیام‌ها، ${count} پیام خوانده‌نشده` : 'پیام‌ها'}
      style={styles.button}
    >
      <View style={styles.bell}>
        {!(isRinging && canSwing) && <Svg name="Bell" size={24} stroke={Colors.light} />}
        {isRinging && (
          <Lottie
            source={Animations.notification}
            autoPlay
            loop
            onAnimationLoaded={() => setCanSwing(true)}
            style={StyleSheet.absoluteFill}
            lottieStyle={styles.bell}
          />
        )}
      </View>
      {count > 0 && (
        <View style={[styles.badge, count >= 10 && styles.wide]}>
          <CustomText textMessage={String(count)} color={Colors.light} fontFamily={IranSans.regular} fontSize={8} />
        </View>
      )}
    </Press>
  );
};

const styles = StyleSheet.create({
  // Aligns the visible outline of the bell, not its box, with the page's margin.
  button: { marginStart: -5 },
  bell: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 3,
    start: 1,
    minWidth: 10,
    alignItems: 'center',
    paddingHorizontal: 4,
    borderWidth: 1.5,
    borderColor: Colors.primary,
    borderRadius: 10,
    backgroundColor: Colors.danger,
  },
  wide: { paddingVertical: 1 },
});
