/*
 * Turns the wishes of a caller into one order for `Canvas`. The props `autoPlay` and `reset` and
 * the player given to `getRef` all write to the same `wish`, so the latest one wins. `orderFor`
 * combines it with the data and the motion setting; until both are known, an empty view takes the
 * place of the animation and the wish waits. If nothing can move, an effect reports the end
 * instead of the canvas.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import type { AnimationData } from '@/theme/animations';
import { Canvas } from './Canvas';
import type { LottiePlayer, LottieProps, Order } from './types';
import { useAnimation } from './useAnimation';

/** The newest command of the caller. It is kept if the animation hasn't been loaded yet. */
type Wish = { action: 'play'; from?: number; to?: number } | { action: 'pause' } | { action: 'reset' };

/**
 * In a file with frames 0 to 90, `play(20)` gives 20 to 90. With reduced motion it shows frame 89,
 * and `play(20, 40)` shows frame 40. A reset is handled first, so it leads to the first frame in
 * both cases.
 */
function orderFor(wish: Wish, data: AnimationData, still: boolean): Order {
  if (wish.action === 'reset') return { action: 'show', frame: data.ip };
  if (still) return { action: 'show', frame: (wish.action === 'play' ? wish.to : undefined) ?? data.op - 1 };
  if (wish.action === 'pause') return wish;
  return { action: 'play', from: wish.from ?? data.ip, to: wish.to ?? data.op };
}

/** Plays one animation inside a view. */
export const Lottie = ({
  source,
  autoPlay = false,
  loop = false,
  speed,
  reset = false,
  onAnimationFinish,
  onAnimationLoaded,
  onLayout,
  getRef,
  lottieStyle,
  style,
}: LottieProps) => {
  const { data, failed } = useAnimation(source);
  const still = useReducedMotion();
  const [wish, setWish] = useState<Wish>({ action: 'reset' });
  // Holds the data that failed rather than a flag, so that another source isn't taken for broken
  // too.
  const [broken, setBroken] = useState<AnimationData>();
  const order = useMemo(() => data && still !== undefined && orderFor(wish, data, still), [wish, data, still]);

  const finish = useEffectEvent(() => onAnimationFinish?.());
  const handOver = useEffectEvent((player: LottiePlayer) => getRef?.(player));

  // These effects run in order: if `autoPlay` and `reset` are both true at the start, the reset
  // comes last and wins.
  useEffect(() => {
    if (autoPlay) setWish({ action: 'play' });
  }, [autoPlay]);

  useEffect(() => {
    if (reset) setWish({ action: 'reset' });
  }, [reset]);

  useEffect(() => {
    handOver({
      play: (from, to) => setWish({ action: 'play', from, to }),
      pause: () => setWish({ action: 'pause' }),
      reset: () => setWish({ action: 'reset' }),
    });
  }, []);

  const cannotMove = failed || (data !== undefined && (still || broken === data));
  // Each `play` makes a new `wish`, so a repeated call reports its end again. A loop has no end to
  // report.
  useEffect(() => {
    if (cannotMove && wish.action === 'play' && !loop) finish();
  }, [cannotMove, wish, loop]);

  return (
    <View aria-hidden style={style} onLayout={onLayout}>
      {data && order ? (
        <Canvas
          data={data}
          order={order}
          loop={loop}
          speed={speed || 1}
          onEnd={() => onAnimationFinish?.()}
          onLoaded={() => onAnimationLoaded?.()}
          onFail={() => setBroken(data)}
          style={lottieStyle}
        />
      ) : (
        <View style={lottieStyle} />
      )}
    </View>
  );
};
