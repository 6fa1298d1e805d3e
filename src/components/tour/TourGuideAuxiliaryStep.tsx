import { useContext, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayerKey } from '@/components/sheet/LayerKey';
import { ROUND } from '@/theme/sizes';
import { featureOf, stepOf } from './features';
import { stage } from './stage';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { useTourScreen } from './useTourScreen';

interface Props {
  /** Under which name a tour may point at what is inside. */
  elementName?: string;
  /** The tour of a sheet or an action bar; without it, that of the screen. */
  tourKey?: string;
  /** In place of the screen on which it stands. */
  screen?: string;
  maskOffset?: number;
  borderRadius?: number;
  tooltipBottomOffset?: number;
  children: ReactNode;
}

/** Marks what a feature tour may point at. */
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

  // It stands there without a tour too: an element that was put into another box would lose what was typed into it.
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
