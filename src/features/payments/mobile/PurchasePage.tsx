import { useRef, type ReactNode } from 'react';
import type { ScrollView } from 'react-native';
import { FormContainer, FormLayout, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import type { ContactType } from '@/core/constants/transfers';
import { Common } from '@/theme/common';
import FrequentlyNumbers from '../saved/FrequentlyNumbers';

interface Props {
  title: string;
  contactType: ContactType;
  onSavedNumber: (number: string) => void;
  onSubmit: () => void;
  loading?: boolean;
  /** The form's fields. */
  children: ReactNode;
}

/** The page for buying a top-up or a package: its form, and below it the saved numbers. */
export const PurchasePage = ({ title, contactType, onSavedNumber, onSubmit, loading, children }: Props) => {
  const scroller = useRef<ScrollView>(null);
  return (
    <FormLayout title={title} buttonLabel="ادامه" loading={loading} onPress={onSubmit} scrollViewRef={scroller}>
      <FormContainer style={Common.spaced}>{children}</FormContainer>
      <TourGuideAuxiliaryStep elementName={TourGuideElements.topUp.frequentlyNumbers}>
        <FrequentlyNumbers
          contactType={contactType}
          onItem={(number) => {
            onSavedNumber(number);
            scroller.current?.scrollTo({ y: 0 });
          }}
        />
      </TourGuideAuxiliaryStep>
    </FormLayout>
  );
};
