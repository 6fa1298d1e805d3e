interface Listener {
  /** Called with how far the finger has pulled the page down, in pixels. */
  onPull: (distance: number) => void;
  onRelease: () => void;
}

/** If the wheel rests for this long, the next turn begins a new pull. */
const WHEEL_RESTS_MS = 250;

/** Whether everything between the touched element and the box is scrolled to its top. */
function standsAtTop(target: EventTarget | null, box: HTMLElement) {
  for (let node = target as Element | null; node && node !== box; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
  }
  return true;
}

function followFingers(box: HTMLElement, { onPull, onRelease }: Listener, signal: AbortSignal) {
  let start: Touch | undefined;
  let pulling = false;

  const begin = ({ touches, target }: TouchEvent) => {
    start = touches.length === 1 && standsAtTop(target, box) ? touches[0] : undefined;
  };
  const move = (event: TouchEvent) => {
    const finger = event.touches[0];
    if (!start || !finger) return;
    const down = finger.clientY - start.clientY;
    // The browser handles moves upwards and sideways, and whatever it has already begun to scroll.
    if (!pulling && (down <= Math.abs(finger.clientX - start.clientX) || !event.cancelable)) {
      start = undefined;
      return;
    }
    pulling = true;
    event.preventDefault();
    onPull(Math.max(0, down));
  };
  const end = () => {
    if (pulling) onRelease();
    pulling = false;
    start = undefined;
  };

  box.addEventListener('touchstart', begin, { signal, passive: true });
  box.addEventListener('touchmove', move, { signal, passive: false });
  box.addEventListener('touchend', end, { signal });
  box.addEventListener('touchcancel', end, { signal });
}

function followWheel(box: HTMLElement, { onPull, onRelease }: Listener, signal: AbortSignal) {
  let rest: ReturnType<typeof setTimeout> | undefined;
  let atTop = false;
  let distance = 0;

  const turn = ({ deltaY, deltaMode, ctrlKey, target }: WheelEvent) => {
    // The momentum after scrolling up to the top isn't a pull. A pull begins at the top.
    if (rest === undefined) {
      atTop = standsAtTop(target, box);
      distance = 0;
    }
    clearTimeout(rest);
    rest = setTimeout(() => {
      rest = undefined;
      if (distance > 0) onRelease();
    }, WHEEL_RESTS_MS);
    if (!atTop || ctrlKey) return;
    const pixels = deltaMode === WheelEvent.DOM_DELTA_PIXEL ? deltaY : deltaY * 40;
    // The wheel counts half as much as a finger, because it is easily turned too far.
    const before = distance;
    distance = Math.max(0, distance - pixels / 2);
    if (distance !== before) onPull(distance);
  };

  box.addEventListener('wheel', turn, { signal, passive: true });
  signal.addEventListener('abort', () => clearTimeout(rest));
}

/**
 * Reports when the contents of the box are pulled down beyond their top, with a finger or the wheel. Returns a function
 * that stops it.
 */
export function followPulls(box: HTMLElement, listener: Listener) {
  const ending = new AbortController();
  followFingers(box, listener, ending.signal);
  followWheel(box, listener, ending.signal);
  return () => ending.abort();
}
