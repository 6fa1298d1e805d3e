import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormContainer, FormLayout, GeneralInfoBox, TourGuideAuxiliaryStep } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { getMoney } from '@/core/util/money';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/**
 * Has to be the first thing on its page. The page's button is always in view, and the customer must see the price
 * before pressing it.
 */
export const FeeNote = ({ name }: { name: string }) => {
  const tomans = useAppSelector((state) => state.app.offencesWage);
  return (
    <TourGuideAuxiliaryStep elementName="generalInfo">
      <GeneralInfoBox
        scale={0.8}
        fontSize={FontSize.xSmall}
        style={styles.fee}
        message={`${name} ${getMoney(tomans)} تومان است. لازم به ذکر است که تاورو دخل و تصرفی در تعیین این هزینه ندارد.`}
      />
    </TourGuideAuxiliaryStep>
  );
};

interface Props {
  title: string;
  /** Shown above the card of fields. */
  head?: ReactNode;
  /** Shown below the card of fields. */
  note?: string;
  onSubmit: () => unknown;
  loading?: boolean;
  children: ReactNode;
}

/** The layout that the three inquiries share. */
export const InquiryPage = ({ title, head, note, onSubmit, loading, children }: Props) => (
  <FormLayout title={title} final buttonLabel="استعلام" onPress={onSubmit} loading={loading}>
    {head}
    <FormContainer style={styles.spaced}>{children}</FormContainer>
    {note && <GeneralInfoBox scale={0.8} fontSize={FontSize.xSmall} message={note} />}
  </FormLayout>
);

const styles = StyleSheet.create({
  fee: { marginBottom: 0 },
  spaced: { gap: SPACE_AROUND.medium },
});
