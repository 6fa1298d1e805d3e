/*
 * Draws the customer's cards in two groups, each with its own row style, and the skeleton for the
 * time before there is a list. A press on a card of either group takes the same path: to the
 * details screen, or to a toast while the card is being prepared. Adding a card is left to the
 * caller, whereas arranging the cards navigates from here with the whole list.
 */
import { AccountLists, CommonListSkeleton, EmptyScreen, MyCards, MyCardsSkeleton } from '@/components';
import { CARD_STATUS } from '@/core/constants/cards';
import { width } from '@/core/constants/device';
import { useWayIn } from '@/core/hooks/useWayIn';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Card, CardList } from '@/core/types/card';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';

/**
 * Shared by the lists and their skeleton, so that both pass on the same offset.
 */
const AFTER_LOGO = 48;
/** On the smallest phones, with the largest font size, large digits wouldn't fit into the row. */
const FAVOURITE_NUMBER_SIZE = width < 360 ? FontSize.medium : FontSize.large;

/**
 * A card without a status goes on to its details. The screen gets only the id, not the card.
 */
function goToDetails({ id, status }: Card) {
  if (status?.name === CARD_STATUS.issue) showToast('در حال آماده‌سازی', 'کارت تاورویی شما در حال آماده‌سازی است.');
  else navigate(ROUTE_NAMES.cardDetails, { cardID: id });
}

const Favourite = ({ item }: { item: Card }) => (
  <MyCards
    item={item}
    onCardPress={() => goToDetails(item)}
    balanceColor={Colors.primary}
    fontSize={FAVOURITE_NUMBER_SIZE}
    cardFontFamily={IranSans.demiBold}
    fontFamily={VazirFont.medium}
  />
);

const Other = ({ item }: { item: Card }) => (
  <MyCards
    item={item}
    onCardPress={() => goToDetails(item)}
    balanceColor={Colors.dark}
    fontSize={FontSize.medium}
    fontFamily={VazirFont.thin}
  />
);

/**
 * useWayIn is a hook, so this has to be mounted as an element; called as a plain function under
 * the condition in CardLists, it would break the order of hooks.
 */
const NoCard = () => (
  <EmptyScreen
    source={Images.noCard}
    width={250}
    height={196}
    lottieSize={40}
    top={98}
    message="کارتی برای نمایش وجود ندارد."
    message2={useWayIn(
      'شما می‌توانید با احراز هویت سپرده بانکی افتتاح کنید یا کارت بانک‌های دیگر را به لیست کارت‌های خود اضافه کنید.',
    )}
  />
);

/**
 * One card in either group keeps the empty screen away: 0 + 1 is not 0. AccountLists is drawn even
 * without cards, so the way to add the first one is still passed on.
 */
export const CardLists = ({ list, onAddPress }: { list: CardList; onAddPress: () => void }) => (
  <>
    {list.favoriteItems.length + list.otherItems.length === 0 && <NoCard />}
    <AccountLists
      list={list}
      favourites={{ title: 'کارت‌های منتخب', Row: Favourite }}
      others={{ title: 'سایر کارت‌ها', Row: Other }}
      left={AFTER_LOGO}
      onArrange={() => navigate(ROUTE_NAMES.sortCard, { data: list })}
      add={{ label: 'اضافه کردن کارت', onPress: onAddPress }}
    />
  </>
);

export const CardListsSkeleton = () => (
  <>
    <CommonListSkeleton rows={3} itemTemplate={MyCardsSkeleton} left={AFTER_LOGO} />
    <CommonListSkeleton rows={1} itemTemplate={MyCardsSkeleton} left={AFTER_LOGO} />
  </>
);
