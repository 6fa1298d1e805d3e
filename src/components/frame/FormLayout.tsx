import { useRef, type ComponentProps, type RefObject } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';
import { TourGuideAuxiliary } from '@/components/tour/TourGuideAuxiliary';
import { SPACE_AROUND } from '@/theme/sizes';
import { PaymentLayout } from './PaymentLayout';

interface Props extends Omit<ComponentProps<typeof PaymentLayout>, 'hasBack' | 'button' | 'contentStyle'> {
  scrollViewRef?: RefObject<ScrollView | null>;
}

/**
 * The page of a form: a back button, its cards at even distances, one button, and a tour that scrolls to each of its
 * elements.
 */
export const FormLayout = ({ scrollViewRef, children, ...page }: Props) => {
  const ownRef = useRef<ScrollView>(null);
  const scroller = scrollViewRef ?? ownRef;
  return (
    <PaymentLayout {...page} hasBack button scrollViewRef={scroller} contentStyle={styles.spaced}>
      <TourGuideAuxiliary scrollViewRef={scroller} />
      {children}
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  spaced: { gap: SPACE_AROUND.medium },
});
