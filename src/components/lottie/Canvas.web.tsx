import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { advance } from './clock';
import type { CanvasProps } from './types';

/**
 * Browsers render no frames while the page is hidden. With this limit the animation then continues where it was,
 * instead of jumping.
 */
const LONGEST_STEP_MS = 100;

export const Canvas = ({ data, order, loop, speed, onEnd, onLoaded, onFail, style }: CanvasProps) => {
  const box = useRef<HTMLDivElement>(null);
  const [drawing, setDrawing] = useState<AnimationItem>();

  const loaded = useEffectEvent(onLoaded);
  const fail = useEffectEvent(onFail);
  const end = useEffectEvent(onEnd);
  const next = useEffectEvent((frame: number, time: number, from: number, to: number) =>
    advance(frame, (Math.min(time, LONGEST_STEP_MS) / 1000) * data.fr * speed, { from, to, loop }),
  );

  useEffect(() => {
    let shown = true;
    let item: AnimationItem | undefined;
    import('lottie-web/build/player/lottie_light')
      .then(({ default: player }) => {
        if (!shown || !box.current) return;
        const last = document.body.lastChild;
        item = player.loadAnimation({
          container: box.current,
          renderer: 'svg',
          autoplay: false,
          loop: false,
          // A copy, because the player changes its data.
          animationData: JSON.parse(JSON.stringify(data)) as typeof data,
        });
        // To measure fonts, the player adds elements far to the left of the page and leaves them there. They would
        // widen a right-to-left page.
        while (document.body.lastChild !== last) document.body.lastChild?.remove();
        setDrawing(item);
        loaded();
      })
      .catch(() => {
        if (shown) fail();
      });
    return () => {
      shown = false;
      setDrawing(undefined);
      item?.destroy();
    };
  }, [data]);

  useEffect(() => {
    if (!drawing || order.action === 'pause') return;
    // `data.op` is the first frame after the animation, and shows nothing.
    const show = (frame: number) => drawing.goToAndStop(Math.min(frame, data.op - 0.01) - data.ip, true);
    if (order.action === 'show') return show(order.frame);

    const { from, to } = order;
    let frame = from;
    let before = performance.now();
    let request = 0;
    const step = (now: number) => {
      const { ended, ...place } = next(frame, now - before, from, to);
      frame = place.frame;
      before = now;
      show(frame);
      if (ended) end();
      else request = requestAnimationFrame(step);
    };
    show(frame);
    request = requestAnimationFrame(step);
    return () => cancelAnimationFrame(request);
  }, [drawing, order, data]);

  return (
    <View style={style}>
      <div ref={box} style={{ width: '100%', height: '100%' }} />
    </View>
  );
};
