/*
 * Draws the running tour over the app: a dark layer with a hole at the current element, a pointer,
 * and a tooltip with the buttons. `stage` says which tour runs, a timer measures its elements
 * again and again, and the step is chosen from those that were found. Finishing or skipping a tour
 * ends it in `stage` and calls its `onStop`, whereas a tour whose elements have all gone is ended
 * without that call. Meanwhile the children are inert and hidden from screen readers.
 */
import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Boundary } from '@/components/boundary/Boundary';
import { focus } from '@/components/sheet/focus';
import { generatingAnalyticEvent } from '@/core/analytics';
import { haste } from '@/core/haste';
import { APP_VERSION } from '@/core/settings';
import { back } from '@/platform/back';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';
import { isSameBox, layerWithHole, MARGIN, placeOf, pointerPath, widened } from './geometry';
import { frame, lookAt, reveal, stage, type ShownZone, type Sight, type Tour } from './stage';
import { TooltipComponent } from './TooltipComponent';
import { useGlide } from './useGlide';

/**
 * Zones are matched by position and by holder, so a different element at the same place counts as
 * a change, too.
 */
const isSameSight = (one: Sight, other: Sight) =>
  one.screen.width === other.screen.width &&
  one.screen.height === other.screen.height &&
  one.zones.length === other.zones.length &&
  one.zones.every(({ holder, box }, index) => {
    const now = other.zones[index];
    return now?.holder === holder && isSameBox(now.box, box);
  });

/**
 * Where the tour's elements are now. They move while a page loads, scrolls or is rotated, and the tour follows them.
 */
const useSight = (tour: Tour) => {
  const [sight, setSight] = useState(() => lookAt(tour));
  useEffect(() => {
    const timer = setInterval(() => {
      const now = lookAt(tour);
      // Returning the earlier object when nothing has moved lets React skip the render, which
      // would otherwise come ten times a second.
      if (now.zones.length) setSight((before) => (isSameSight(before, now) ? before : now));
      else stage.end(tour);
    }, 100);
    return () => clearInterval(timer);
  }, [tour]);
  return sight;
};

/**
 * The tour ends before `onStop` is called, because `stage.start` does nothing while a tour is
 * still running.
 */
const finish = (tour: Tour) => {
  stage.end(tour);
  tour.onStop();
};

interface StepProps {
  tour: Tour;
  zone: ShownZone;
  sight: Sight;
  show: (zone: ShownZone) => void;
}

const Step = ({ tour, zone, sight: { screen, zones }, show }: StepProps) => {
  const { step, box, maskOffset, borderRadius, tooltipBottomOffset } = zone;
  // Stays 0 until the tooltip's first layout. Its place depends on the height, so until then the
  // tooltip is transparent and the pointer isn't drawn.
  const [height, setHeight] = useState(0);
  const element = widened(box, maskOffset);
  // Only the hole glides. The tooltip and its pointer use `element` and go straight to the final
  // position.
  const hole = useGlide(element);
  const insets = useSafeAreaInsets();
  const tooltip = useRef<View>(null);
  // Depends on the step and not on the box, so that focus isn't moved again whenever the page
  // scrolls.
  useEffect(() => focus.moveInto(tooltip.current), [step]);

  // `zone` is an object from this very array, so it is found by identity. For the first one, the
  // index -1 gives undefined, which means there is no previous step.
  const position = zones.indexOf(zone);
  const next = zones[position + 1];
  const previous = zones[position - 1];
  const place = placeOf(
    element,
    height,
    { top: insets.top, bottom: screen.height - insets.bottom },
    tooltipBottomOffset,
  );

  const stop = (how: 'finish' | 'skip') => {
    // With feature 7 and version 1.2.3, a skipped tour is reported as `tg_7_123_skip`.
    generatingAnalyticEvent(`tg_${tour.feature.id}_${APP_VERSION.replaceAll('.', '')}_${how}`);
    finish(tour);
  };

  return (
    <>
      <Svg width={screen.width} height={screen.height}>
        <Path d={layerWithHole(screen, hole, borderRadius)} fill="#000" fillOpacity={0.7} fillRule="evenodd" />
        {height > 0 && <Path d={pointerPath(element, place, height, screen)} fill={Colors.light} />}
      </Svg>
      <View
        ref={tooltip}
        role="dialog"
        aria-modal
        aria-label={step.title || step.description}
        tabIndex={-1}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.tooltip, { top: place.top, opacity: height ? 1 : 0 }]}
      >
        <TooltipComponent
          step={step}
          isFirst={!previous}
          isLast={!next}
          goNext={() => next && show(next)}
          goBack={() => previous && show(previous)}
          stop={stop}
        />
      </View>
    </>
  );
};

const RunningTour = ({ tour }: { tour: Tour }) => {
  const sight = useSight(tour);
  const [number, setNumber] = useState(1);
  // The first step with at least the wanted number, otherwise the last one. If steps 1, 2 and 4
  // are in sight, both 3 and 5 lead to step 4, so the tour goes on when an element disappears.
  const zone = sight.zones.find(({ step }) => step.stepNumber >= number) ?? sight.zones.at(-1);

  // Back has no effect during a tour, which is left with its own buttons.
  useEffect(() => back.listen(() => true), []);
  useLayoutEffect(() => focus.remember(), []);

  // Scrolls before the step changes. The boxes in `sight` are still those from before the
  // scrolling until the timer measures again, and then the hole glides on to the new position.
  const show = (to: ShownZone) => {
    reveal(tour, to);
    setNumber(to.step.stepNumber);
  };
  return zone ? <Step tour={tour} zone={zone} sight={sight} show={show} /> : null;
};

/** Must contain everything that a tour can point at. The tour is rendered over the children. */
export const TourHost = ({ children }: { children: ReactNode }) => {
  const tour = useSyncExternalStore(stage.subscribe, stage.running, stage.running);
  const isRunning = tour !== undefined;
  useLayoutEffect(() => haste.change(), [isRunning]);
  return (
    <View style={styles.host}>
      <View style={styles.host} {...{ inert: isRunning }} aria-hidden={isRunning} collapsable={false}>
        {children}
      </View>
      <View ref={frame} style={[StyleSheet.absoluteFill, !isRunning && styles.absent]}>
        {tour && (
          // A tour that can't be rendered is marked as seen, because otherwise it would start again at once.
          <Boundary key={tour.feature.featureName} onError={() => finish(tour)}>
            <RunningTour tour={tour} />
          </Boundary>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  host: { flex: 1 },
  absent: { pointerEvents: 'none' },
  tooltip: { position: 'absolute', start: MARGIN, end: MARGIN, outlineStyle: 'solid', outlineWidth: 0 },
});
