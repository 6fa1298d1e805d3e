/*
 * Turns wheel and key events on the box into calls of `zoom`. The listeners are added once for the
 * box, while the effect events see the latest `zoom`.
 */
import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';
import type { DesktopZoom } from './types';

const STEP = 1.25;
const WAY = 40;

export const useDesktopZoom = (box: RefObject<View | null>, zoom: DesktopZoom) => {
  const turn = useEffectEvent((event: WheelEvent, node: HTMLElement) => {
    event.preventDefault();
    const { x, y, width, height } = node.getBoundingClientRect();
    // Equal turns back and forth cancel out: a `deltaY` of 100 gives about 0.78, and -100 about
    // 1.28.
    zoom.scale(Math.exp(-event.deltaY / 400), { x: event.clientX - x - width / 2, y: event.clientY - y - height / 2 });
  });

  const press = useEffectEvent((event: KeyboardEvent) => {
    const actions: Record<string, () => void> = {
      '+': () => zoom.scale(STEP),
      '=': () => zoom.scale(STEP),
      '-': () => zoom.scale(1 / STEP),
      '0': () => zoom.scale(0),
      // The picture moves against the arrow, so that the part on the arrow's side comes into view.
      ArrowLeft: () => zoom.move(WAY, 0),
      ArrowRight: () => zoom.move(-WAY, 0),
      ArrowUp: () => zoom.move(0, WAY),
      ArrowDown: () => zoom.move(0, -WAY),
    };
    // With Ctrl or Cmd the keys keep their meaning in the browser, such as zooming the whole page.
    const action = event.ctrlKey || event.metaKey ? undefined : actions[event.key];
    if (!action) return;
    event.preventDefault();
    action();
  });

  useEffect(() => {
    const node: unknown = box.current;
    if (!(node instanceof HTMLElement)) return;
    const onWheel = (event: WheelEvent) => turn(event, node);
    const onKey = (event: KeyboardEvent) => press(event);
    // `preventDefault` has no effect in a passive listener, and the page would scroll too.
    node.addEventListener('wheel', onWheel, { passive: false });
    node.addEventListener('keydown', onKey);
    return () => {
      node.removeEventListener('wheel', onWheel);
      node.removeEventListener('keydown', onKey);
    };
  }, [box]);
};
