import { createRef, type RefObject } from 'react';
import type { HostInstance, ScrollView, View } from 'react-native';
import { whereToScroll } from '@/components/keyboard/reveal';
import { stack } from '@/components/sheet/stack';
import { subscribers } from '@/core/subscribers';
import type { TourFeature, TourStep } from './features';
import { around, isInSight, MARGIN, type Box, type Size } from './geometry';

/** An element on the screen that a tour points at. */
export interface Zone {
  feature: TourFeature;
  step: TourStep;
  /** The view around the element. It has no size of its own, so the element is measured. */
  holder: RefObject<View | null>;
  /** The key of the layer (page, sheet or dialog) in which the element is. */
  layer: string | undefined;
  borderRadius: number;
  maskOffset: number;
  tooltipBottomOffset: number;
}

export interface Tour {
  feature: TourFeature;
  scrollViewRef?: RefObject<ScrollView | null>;
  horizontal: boolean;
  /** Whether the tour's screen is the current one. */
  isHere: () => boolean;
  /** Called when the customer has finished or skipped the tour. */
  onStop: () => void;
}

export interface ShownZone extends Zone {
  box: Box;
}

export interface Sight {
  screen: Size;
  /** The steps that can be shown now, in order. */
  zones: readonly ShownZone[];
}

let zones: readonly Zone[] = [];
let running: Tour | undefined;
const changed = subscribers();

/** A view as large as the app. Positions are relative to it. */
export const frame = createRef<View>();

const measured = (element: Pick<HostInstance, 'getBoundingClientRect'>): Box => {
  const { x, y, width, height } = element.getBoundingClientRect();
  return { x, y, width, height };
};

/** A tour doesn't point at elements under a sheet or a dialog. It waits until that is closed. */
const isUncovered = ({ layer }: Zone) => layer === stack.topKey();

export const lookAt = ({ feature, scrollViewRef, isHere }: Tour): Sight => {
  const screen = frame.current ? measured(frame.current) : { x: 0, y: 0, width: 0, height: 0 };
  // Rows of a list can have the same name; then the tour points at the first one.
  const shown = new Map<number, ShownZone>();
  for (const zone of isHere() ? zones.filter(isUncovered) : []) {
    if (zone.feature !== feature || shown.has(zone.step.stepNumber)) continue;
    const box = around(Array.from(zone.holder.current?.children ?? [], measured));
    if (!box) continue;
    const onScreen = { ...box, x: box.x - screen.x, y: box.y - screen.y };
    if (scrollViewRef?.current || isInSight(onScreen, screen))
      shown.set(zone.step.stepNumber, { ...zone, box: onScreen });
  }
  return { screen, zones: [...shown.values()].sort((one, other) => one.step.stepNumber - other.step.stepNumber) };
};

/** Scrolls as little as possible to make an element visible. */
export const reveal = ({ scrollViewRef, horizontal }: Tour, { holder }: Zone) => {
  const scroller = scrollViewRef?.current;
  const view = scroller?.getNativeScrollRef();
  const box = around(Array.from(holder.current?.children ?? [], measured));
  if (!scroller || !view || !box) return;
  const seen = measured(view);
  const [side, size, scrolled] = horizontal
    ? (['x', 'width', view.scrollLeft] as const)
    : (['y', 'height', view.scrollTop] as const);
  const distance = whereToScroll(
    { top: box[side], bottom: box[side] + box[size] + MARGIN },
    { top: seen[side], bottom: seen[side] + seen[size] },
  );
  scroller.scrollTo({ [side]: scrolled + distance, animated: false });
};

/** The store that connects the elements on the screen, the tours of the screens, and `TourHost`, which renders them. */
export const stage = {
  subscribe: changed.subscribe,
  running: () => running,

  /** Returns a function that removes the element again. */
  add: (zone: Zone) => {
    zones = [...zones, zone];
    changed.notify();
    return () => {
      zones = zones.filter((other) => other !== zone);
    };
  },
  /** Whether a tour of this feature has an element to point at, and no other tour is running. */
  isReady: (feature: TourFeature) => !running && zones.some((zone) => zone.feature === feature && isUncovered(zone)),

  /** Does nothing while another tour runs, or when none of its elements is on the screen. */
  start: (tour: Tour) => {
    const [first] = lookAt(tour).zones;
    if (running || !first) return;
    reveal(tour, first);
    running = tour;
    changed.notify();
  },
  end: (tour: Tour) => {
    if (running !== tour) return;
    running = undefined;
    changed.notify();
  },
};
