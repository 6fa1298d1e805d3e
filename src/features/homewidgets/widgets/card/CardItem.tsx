import { StyleSheet, View } from 'react-native';
import { CardPattern, EditButton, Press } from '@/components';
import { CARD_STATUS } from '@/core/constants/cards';
import type { Card } from '@/core/types/card';
import { findBankCardPattern } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { PendingCard } from './PendingCard';

/** On a card that is being made or delivered there is no space for the three dots. */
export const hasDots = ({ status }: Card) => status?.name !== CARD_STATUS.issue && status?.name !== CARD_STATUS.warm;

interface Props {
  card: Card;
  onPress: () => void;
  onLongPress: () => void;
  /** Without it the three dots aren't shown. */
  onEditPress?: () => void;
}

export const CardItem = ({ card, onPress, onLongPress, onEditPress }: Props) => {
  const { pan, status } = card;
  if (status?.name === CARD_STATUS.issue) return <PendingCard {...card} />;
  const face = findBankCardPattern(pan, card.color, card.template);
  // A card that awaits its activation is pale grey, so its dots are dark.
  const dots = status?.name === CARD_STATUS.embossing ? Colors.lightDark : (face.textColor ?? Colors.light);
  return (
    <View>
      <Press onPress={onPress} onLongPress={onLongPress}>
        <CardPattern
          bankInfo={face}
          pan={pan}
          owner={card.title}
          expireYear={card.expireYear}
          expireMonth={card.expireMonth}
          status={status}
          cardImagePath={card.cardImagePath}
          isSelvaneDaran={card.isSelvaneDaranCard}
        />
      </Press>
      {onEditPress && hasDots(card) && <CardDots color={dots} onPress={onEditPress} />}
    </View>
  );
};

/**
 * The three dots in the upper corner of a card, or of what is shown in its place. They open the page on which cards are
 * chosen.
 */
export const CardDots = ({ color = Colors.lightDark, onPress }: { color?: string; onPress: () => void }) => (
  <View style={styles.edit}>
    <EditButton isButton color={color} accessibilityLabel="چیدن کارت‌ها" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  edit: { position: 'absolute', top: INNER_CARD_SPACE.large + 8, end: INNER_CARD_SPACE.large },
});
