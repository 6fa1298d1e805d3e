import { useEffect, useEffectEvent, useState } from 'react';
import { appState } from '@/platform/appstate';

const SECOND_MS = 1000;

/**
 * The seconds left of a countdown, 0 when none is running. It begins at once if `start` is truthy, and restarts
 * whenever `start` changes. The seconds are calculated from the clock, so they are right even after the phone was
 * locked or the tab hidden, when timers don't run.
 */
export function useCountdown(seconds: number, start: unknown, onTick?: (left: number) => void): number {
  const [count, setCount] = useState({ start, seconds: start ? seconds : 0 });
  const [left, setLeft] = useState(count.seconds);
  if (!Object.is(count.start, start)) {
    setCount({ start, seconds });
    setLeft(seconds);
  }

  const tell = useEffectEvent((now: number) => {
    setLeft(now);
    onTick?.(now);
  });

  useEffect(() => {
    if (count.seconds <= 0) return;
    // The full time is shown for one second before it begins to count down.
    const deadline = Date.now() + (count.seconds + 1) * SECOND_MS;
    let told = count.seconds + 1;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tick = () => {
      clearTimeout(timer);
      const rest = deadline - Date.now();
      const now = Math.max(0, Math.ceil(rest / SECOND_MS));
      if (now < told) {
        told = now;
        tell(now);
      }
      if (now > 0) timer = setTimeout(tick, rest - (now - 1) * SECOND_MS);
    };
    tick();
    const stopListening = appState.listen((state) => state === 'active' && told > 0 && tick());
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [count]);

  return left;
}
