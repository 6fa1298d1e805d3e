import LottieView from 'lottie-react-native';
import { useEffect, useRef, type ComponentRef } from 'react';
import type { CanvasProps } from './types';

export const Canvas = ({ data, order, loop, speed, onEnd, onLoaded, onFail, style }: CanvasProps) => {
  const view = useRef<ComponentRef<typeof LottieView>>(null);

  useEffect(() => {
    if (order.action === 'play') view.current?.play(Math.round(order.from), Math.round(order.to));
    else if (order.action === 'show' && order.frame === data.ip) view.current?.reset();
    else view.current?.pause();
  }, [order, data]);

  return (
    <LottieView
      ref={view}
      source={data}
      loop={loop}
      speed={speed}
      progress={order.action === 'show' ? (order.frame - data.ip) / (data.op - data.ip) : 0}
      onAnimationFinish={(cancelled) => {
        if (!cancelled) onEnd();
      }}
      onAnimationLoaded={onLoaded}
      onAnimationFailure={onFail}
      style={style}
    />
  );
};
