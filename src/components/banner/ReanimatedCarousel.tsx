import { useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, useWindowDimensions, View } from 'react-native';
import { turnOf } from '@/components/pager/turn';
import { stillSideways } from '@/components/press/still';
import { useNewest } from '@/core/hooks/useNewest';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { drivenByPhone, Motion } from '@/theme/motion';
import { SPACE_AROUND } from '@/theme/sizes';
import { BANNER_HEIGHT, RenderItem, type Banner } from './RenderItem';

/** How much of the second banner is visible below the first. */
const PEEK = 10;
export const BANNERS_SPACE = { height: BANNER_HEIGHT + PEEK, marginBottom: SPACE_AROUND.medium };
/** How long each banner stays in front. */
const PAUSE_MS = 5000;
const SLIDE_MS = 2000;
const SWIPE_MS = 300;

/** A stack of banners. The front one slides away, by itself or with a swipe, and goes to the back. */
export const ReanimatedCarousel = ({ data }: { data: readonly Banner[] }) => {
  const width = useWindowDimensions().width - 2 * SPACE_AROUND.medium;
  // A new animated value for each turn, so that the next banner doesn't jump to where the last one went.
  const [turn, setTurn] = useState(() => ({ front: 0, slid: new Animated.Value(0) }));
  const isStill = useReducedMotion();
  const [isHeld, setIsHeld] = useState(false);
  const count = data.length;
  const front = turn.front % count;
  const { slid } = turn;

  const bringToFront = (index: number) => {
    slid.stopAnimation();
    setTurn({ front: index, slid: new Animated.Value(0) });
  };
  const slideAway = (to: number, duration: number) =>
    Animated.timing(slid, { toValue: to, duration, easing: Easing.inOut(Easing.cubic), ...drivenByPhone }).start(
      ({ finished }) => finished && bringToFront(front + 1),
    );
  const newest = useNewest({ slideAway, slid, width });

  useEffect(() => {
    if (isStill !== false || isHeld || count < 2) return undefined;
    const timer = setTimeout(() => newest.current.slideAway(-newest.current.width, SLIDE_MS), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [turn, isStill, isHeld, count, newest]);

  const [swipes] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderGrant: () => {
        newest.current.slid.stopAnimation();
        setIsHeld(true);
      },
      onPanResponderMove: (_, { dx }) => newest.current.slid.setValue(dx),
      onPanResponderRelease: (_, drag) => {
        const { width: way, slid: value, slideAway: leave } = newest.current;
        const turn = turnOf(drag, way / 4);
        setIsHeld(false);
        if (turn) leave(turn * way, SWIPE_MS);
        else Animated.timing(value, { toValue: 0, ...Motion.settle }).start();
      },
      onPanResponderTerminate: () => {
        newest.current.slid.setValue(0);
        setIsHeld(false);
      },
    }),
  );

  /** Animates a style value of a banner behind the front one, while the front one slides away to either side. */
  const whileLeaving = (before: number, after: number) =>
    slid.interpolate({ inputRange: [-width, 0, width], outputRange: [after, before, after], extrapolate: 'clamp' });
  const styleOf = (place: number) => {
    if (place === 0) return { transform: [{ translateX: slid }] };
    const isSecond = place === 1;
    return {
      opacity: isSecond ? 1 : place === 2 ? whileLeaving(0, 1) : 0,
      transform: [
        { translateY: isSecond ? whileLeaving(PEEK, 0) : PEEK },
        { scale: isSecond ? whileLeaving(0.94, 1) : 0.94 },
      ],
    };
  };

  return (
    <View
      style={[styles.stack, stillSideways, { width }, isHeld && styles.held]}
      {...(count > 1 && swipes.panHandlers)}
    >
      {data.map((banner, index) => {
        const place = (index - front + count) % count;
        return (
          <Animated.View key={banner.id} style={[styles.banner, { zIndex: count - place }, styleOf(place)]}>
            {/* The keyboard and screen readers can reach every banner, so the focused one comes to the front. */}
            <RenderItem item={banner} onFocus={() => place && bringToFront(index)} />
          </Animated.View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  stack: { ...BANNERS_SPACE, alignSelf: 'center' },
  // Otherwise a browser treats the end of a swipe as a press on the banner.
  held: { pointerEvents: 'box-only' },
  banner: { position: 'absolute', top: 0, start: 0, end: 0 },
});
