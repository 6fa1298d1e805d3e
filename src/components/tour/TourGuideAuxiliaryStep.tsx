import { useContext, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayerKey } from '@/components/sheet/LayerKey';
import { ROUND } from '@/theme/sizes';
import { featureOf, stepOf } from './features';
import { stage } from './stage';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { useTourScreen } from './useTourScreen';

interface Props {
  /** The name under which a tour can point at the children. */
  elementName?: string;
  /** The key of the tour of a sheet or an action bar. Without it, the step belongs to the screen's own tour. */
  tourKey?: string;
  /** The name of the screen, if it isn't the one that contains this component. */
  screen?: string;
  maskOffset?: number;
  borderRadius?: number;
  tooltipBottomOffset?: number;
  children: ReactNode;
}

/** Marks an element that a tour can point at. */
export const TourGuideAuxiliaryStep = ({
  elementName,
  tourKey,
  screen,
  maskOffset = 0,
  borderRadius = ROUND.medium,
  tooltipBottomOffset = 0,
  children,
}: Props) => {
  const { features } = useContext(TourGuideAuxiliaryContext);
  const feature = featureOf(features, useTourScreen(screen), tourKey);
  const step = stepOf(feature, elementName);
  const holder = useRef<View>(null);
  const layer = useContext(LayerKey);

  useEffect(() => {
    if (feature && step)
      return stage.add({ feature, step, holder, layer, maskOffset, borderRadius, tooltipBottomOffset });
  }, [feature, step, layer, maskOffset, borderRadius, tooltipBottomOffset]);

  // This view is rendered even without a tour: if it were added later, its children would be mounted anew and lose what
  // was typed into them.
  return elementName ? (
    <View ref={holder} style={styles.holder}>
      {children}
    </View>
  ) : (
    children
  );
};

const styles = StyleSheet.create({
  holder: { display: 'contents' },
});
