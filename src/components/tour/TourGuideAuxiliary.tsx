import { useContext, useEffect, useRef, useState, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { stack } from '@/components/sheet/stack';
import { getCurrentRoute } from '@/core/navigation/navigation';
import { featureOf, isSameName } from './features';
import { stage, type Tour } from './stage';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { useTourScreen } from './useTourScreen';

interface Props {
  /** In place of the screen on which it stands. */
  screen?: string;
  /** The tour of a sheet or an action bar; without it, that of the screen. */
  tourKey?: string;
  /** True after a tour; false when the customer has seen all there is here. Silent while there is nothing new anywhere. */
  onStop?: (toured: boolean) => void;
  /** Milliseconds from when there is something to point at. */
  delay?: number;
  /** Scrolled to each element. */
  scrollViewRef?: RefObject<ScrollView | null>;
  /** It scrolls sideways. */
  horizontal?: boolean;
}

/** Shows the customer what is new on this screen, one feature at each visit. Draws nothing itself. */
export const TourGuideAuxiliary = ({
  screen,
  tourKey,
  onStop,
  delay = 500,
  scrollViewRef,
  horizontal = false,
}: Props) => {
  const { features, markAsRead } = useContext(TourGuideAuxiliaryContext);
  const ownScreen = useTourScreen(screen);
  const [toured, setToured] = useState(false);
  const feature = toured ? undefined : featureOf(features, ownScreen, tourKey);
  const isNothingNew = !toured && !feature && features.length > 0;

  const report = useRef(onStop);
  useEffect(() => {
    report.current = onStop;
  });

  useEffect(() => {
    if (isNothingNew) report.current?.(false);
  }, [isNothingNew]);

  useEffect(() => {
    if (!feature) return undefined;
    const tour: Tour = {
      feature,
      scrollViewRef,
      horizontal,
      isHere: () => screen !== undefined || isSameName(getCurrentRoute() ?? '', ownScreen ?? ''),
      onStop: () => {
        setToured(true);
        markAsRead(feature);
        report.current?.(true);
      },
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      if (timer || !stage.isReady(feature)) return;
      timer = setTimeout(() => {
        timer = undefined;
        stage.start(tour);
      }, delay);
    };
    const subscriptions = [stage.subscribe(wait), stack.subscribe(wait)];
    wait();
    return () => {
      subscriptions.forEach((unsubscribe) => unsubscribe());
      clearTimeout(timer);
      stage.end(tour);
    };
  }, [feature, screen, ownScreen, delay, scrollViewRef, horizontal, markAsRead]);

  return null;
};
