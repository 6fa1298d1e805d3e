import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import {
  ErrorWidgetContainer,
  FilterMenu,
  Notice,
  PaymentLayout,
  Press,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { GIFT_CARD_TYPES } from '@/core/constants/cards';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { CARD_HEIGHT, CARD_WIDTH, SPACE_AROUND } from '@/theme/sizes';
import { CardIssueApi } from '../api';
import { CARD_ISSUE_TYPES } from '../constants';
import { GiftCardTemplate } from '../DesignPicture';
import type { Design } from '../types';

const GAP = SPACE_AROUND.medium;

/** Fails if either request fails: a gift card can't be ordered without a design, a sentence and an amount. */
async function loadOffer() {
  const [designs, config] = await Promise.all([
    CardIssueApi.getCardIssueTemplates({ type: CARD_ISSUE_TYPES.giftCard }),
    CardIssueApi.issueGiftCardConfig(),
  ]);
  return {
    designs: recordsIn(designs.data),
    sentences: recordsIn(config.data?.giftCardTexts).filter(({ title }) => title),
    amounts: (config.data?.giftCardAmounts ?? []).filter((amount) => Number(amount) > 0),
  };
}

/** The designs of gift cards, by occasion. */
export const SelectCardType = ({ route }: ScreenProps<'giftTypeCardSelection'>) => {
  const inset = useAppSelector((state) => state.app.bottom);
  const width = Math.floor((useWindowDimensions().width - 3 * GAP) / 2);
  const height = Math.round((width * CARD_HEIGHT) / CARD_WIDTH);
  const { data: offer, loading, reload } = useLoad(loadOffer);
  const [group, setGroup] = useState<string | null>(null);

  const draw = () => {
    if (!offer)
      return !loading && <ErrorWidgetContainer missing="طرح‌های کارت هدیه" getData={reload} style={styles.failure} />;
    const shown = offer.designs.filter(({ subType }) => !group || group === 'all' || subType === group);
    if (!shown.length) return <Notice title="طرحی پیدا نشد" text="در این دسته هنوز طرحی وجود ندارد." />;

    const choose = (design: Design) =>
      navigate(ROUTE_NAMES.giftCardText, {
        ...route.params.props,
        giftCard: { ...design, sentences: offer.sentences.filter(({ subType }) => subType === design.subType) },
        giftCardAmounts: offer.amounts,
      });
    return (
      <ScrollView contentContainerStyle={[styles.grid, { paddingBottom: GAP + inset }]}>
        {shown.map((design) => (
          <Press key={String(design.id)} aria-label={design.title || 'طرح کارت'} onPress={() => choose(design)}>
            <GiftCardTemplate imageUrl={design.imageUrl} title={design.title} width={width} height={height} />
          </Press>
        ))}
      </ScrollView>
    );
  };

  return (
    <PaymentLayout title="انتخاب طرح کارت هدیه " hasBack activeScroll={false} isLoading={loading}>
      <TourGuideAuxiliary />
      <TourGuideAuxiliaryStep elementName={TourGuideElements.giftTypeCardSelection.filters}>
        <FilterMenu data={GIFT_CARD_TYPES} onPress={({ type }) => setGroup(type)} style={styles.filters} />
      </TourGuideAuxiliaryStep>
      {draw()}
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  filters: { marginVertical: GAP },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: GAP },
  failure: { minHeight: 200, marginHorizontal: GAP },
});
