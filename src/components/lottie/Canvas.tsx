/*
 * Draws an animation with the native player as `order` says. Playing and pausing go through the
 * ref, while a still frame is set by `progress`, its share of the way from `data.ip` to `data.op`:
 * with 10 and 60, frame 35 gives 0.5.
 */
import LottieView from 'lottie-react-native';
import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import type { CanvasProps } from './types';

export const Canvas = ({ data, order, loop, speed, onEnd, onLoaded, onFail, style }: CanvasProps) => {
  const view = useRef<ComponentRef<typeof LottieView>>(null);

  useEffect(() => {
    if (order.action === 'play') view.current?.play(Math.round(order.from), Math.round(order.to));
    else if (order.action === 'show' && order.frame === data.ip) view.current?.reset();
    else view.current?.pause();
  }, [order, data]);

  // Not the player's own event: an iPhone's player sends it before React Native listens.
  const loaded = useEffectEvent(onLoaded);
  useEffect(() => loaded(), [data]);

  return (
    <LottieView
      ref={view}
      source={data}
      loop={loop}
      speed={speed}
      progress={order.action === 'show' ? (order.frame - data.ip) / (data.op - data.ip) : 0}
      onAnimationFinish={(cancelled) => {
        // Playback that was interrupted also finishes, but isn't reported as the end.
        if (!cancelled) onEnd();
      }}
      onAnimationFailure={onFail}
      style={style}
    />
  );
};
