/*
 * Draws each branded card as a slide of a carousel, with its number at the top and below it the
 * rows that `generateItems` finds values for. The card's own colour fills the slide and decides
 * whether the texts are dark or light. A press on a slide asks `onWidgetPress` for an address,
 * opens it in the web view and then logs the event.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Svg } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { splitNumbers } from '@/core/util/accountNumbers';
import { isPale } from '@/core/util/colors';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import { Slide, TileCarousel, TileSkeleton } from '../../tile/Tile';
import { TileNumber } from '../../tile/TileText';
import { generateItems, type BrandedCard } from './generateItems';

/** The average width of a letter in a row's title. */
const LETTER_WIDTH = 5.5;

/**
 * Each amount is told how much width its title takes, estimated from the number of letters plus
 * two for the space around it. A title of 6 letters gives (6 + 2) * 5.5 = 44. A longer title in
 * `ROWS` therefore leaves less room for the amount.
 */
const Card = ({ card, onPress }: { card: BrandedCard; onPress: () => void }) => {
  // An empty colour also falls back to blue, so `isPale` gets a colour to judge.
  const backgroundColor = card.cardState?.color || Colors.blue;
  const color = isPale(backgroundColor) ? Colors.dark : Colors.light;
  const numbers = { color, fontFamily: IranSans.medium, fontSize: FontSize.xSmall };
  return (
    <Slide onPress={onPress} style={{ backgroundColor }}>
      <View style={[styles.header, !card.yesterdayBalance && styles.spaced]}>
        <Svg name="MirvoCard" width={45} height={24} color={color} />
        <TileNumber text={splitNumbers(card.pan) ?? ''} {...numbers} />
      </View>
      {generateItems(card).map(({ title, value, veil }) => (
        <View key={title} style={[styles.row, { backgroundColor: veil }]}>
          <CustomText {...SmallPrint} textMessage={title} color={color} customFontSizeRatio={1} />
          <TileNumber text={getMoney(value)} beside={(title.length + 2) * LETTER_WIDTH} {...numbers} />
        </View>
      ))}
    </Slide>
  );
};

export const MirvoCardTemplate = ({ data, onWidgetPress }: WidgetContent<BrandedCard[]>) => {
  const cards = recordsIn(data);
  const open = async () => {
    // Without an address nothing is opened, and the event isn't logged either.
    const uri = await onWidgetPress();
    if (!uri) return;
    navigate(ROUTE_NAMES.webView, { uri, incognito: true });
    generatingAnalyticEvent(eventNames.widgetMirvoCard);
  };
  // With no cards the widget draws nothing, unlike the widgets that show an empty tile.
  if (cards.length === 0) return null;
  return <TileCarousel items={cards} renderItem={(card) => <Card card={card} onPress={() => void open()} />} />;
};

/** The customer's branded cards with their points. All of them open the same page. */
export const MirvoCard = () => (
  <WidgetLayout type={WIDGETS_TYPES.MIRVO_CARD} Content={MirvoCardTemplate} Skeleton={TileSkeleton} />
);

const styles = StyleSheet.create({
  header: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: INNER_CARD_SPACE.xxSmall },
  spaced: { marginBottom: INNER_CARD_SPACE.small },
  row: { ...Common.rowDirection, alignSelf: 'stretch', height: 27, paddingHorizontal: INNER_CARD_SPACE.small },
});
