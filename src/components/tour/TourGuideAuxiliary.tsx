import { useContext, useEffect, useEffectEvent, useState, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { stack } from '@/components/sheet/stack';
import { getCurrentRoute } from '@/core/navigation/navigation';
import { featureOf, isSameName } from './features';
import { stage, type Tour } from './stage';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { useTourScreen } from './useTourScreen';

interface Props {
  /** The name of the screen, if it isn't the one that contains this component. */
  screen?: string;
  /** The key of the tour of a sheet or an action bar. Without it, the screen's own tour is shown. */
  tourKey?: string;
  /**
   * Called with true after a tour, and with false if the customer has already seen everything here. Not called while
   * there are no new features anywhere.
   */
  onStop?: (toured: boolean) => void;
  /** Milliseconds to wait once there is an element to point at. */
  delay?: number;
  /** The scroll view in which the elements are. It is scrolled to each of them. */
  scrollViewRef?: RefObject<ScrollView | null>;
  /** True if the scroll view scrolls sideways. */
  horizontal?: boolean;
}

/** Shows the customer new features of this screen, one at each visit. It renders nothing itself. */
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

  const report = useEffectEvent((isToured: boolean) => onStop?.(isToured));
  useEffect(() => {
    if (isNothingNew) report(false);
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
        report(true);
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
