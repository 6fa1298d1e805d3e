import { StyleSheet, View } from 'react-native';
import { Bar, CardPattern, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import type { Card } from '@/core/types/card';
import { findBankCardPattern } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { CARD_HEIGHT, CARD_TEMPLATE_HEIGHT, CARD_WIDTH, SPACE_AROUND } from '@/theme/sizes';

export const CardFace = ({ card }: { card: Card }) => (
  <View style={styles.area}>
    <TourGuideAuxiliaryStep elementName={TourGuideElements.debitCardDetails.card}>
      <CardPattern
        bankInfo={findBankCardPattern(card.pan, card.color, card.template)}
        pan={card.pan}
        owner={card.title}
        expireYear={card.expireYear}
        expireMonth={card.expireMonth}
        status={card.status}
        cardImagePath={card.cardImagePath}
        isSelvaneDaran={card.isSelvaneDaranCard}
      />
    </TourGuideAuxiliaryStep>
  </View>
);

export const CardSkeleton = () => (
  <View style={styles.area}>
    <View style={styles.outline}>
      <Bar width={64} height={16} />
      <Bar width="100%" height={16} />
      <View style={Common.rowDirection}>
        <Bar width={80} height={10} />
        <Bar width={80} height={10} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { height: CARD_TEMPLATE_HEIGHT, alignItems: 'center' },
  outline: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: SPACE_AROUND.medium,
    borderRadius: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.shadow,
  },
});
