import type { ScreenProps } from '@/core/navigation/routeNames';
import type { CardList } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import type { DepositList } from '@/core/types/deposit';
import type { SortRow } from '@/core/types/widget';
import { CardsApi } from '@/features/cardaccounts';
import { DepositsApi } from '@/features/depositaccounts';
import { ArrangePage } from './ArrangePage';
import type { HeadingProps } from './Heading';
import { accountRows, idsOf } from './rows';
import { Sort } from './Sort';

interface Props extends HeadingProps {
  type: 'card' | 'deposit';
  data: CardList | DepositList;
  send: (body: { favoriteItems: Id[] }) => Promise<unknown>;
}

const SortFavorites = ({ type, data, send, ...heading }: Props) => {
  const save = async (chosen: SortRow[]) => {
    await send({ favoriteItems: idsOf(chosen) });
    return true;
  };
  return (
    <ArrangePage onSave={save}>
      <Sort {...accountRows(data, type)} {...heading} maxLength={data.filterMaxLength} switchButton={false} />
    </ArrangePage>
  );
};

/** The page on which the favourite cards are chosen and put in order. */
export const SortCard = ({ route }: ScreenProps<'sortCard'>) => (
  <SortFavorites
    type="card"
    data={route.params.data}
    title="مرتب کردن کارت‌ها"
    description="کارت هایی که می‌خواهید در صفحه خانه نمایش داده شود در بالا قرار دهید و اولویت بندی کنید."
    send={CardsApi.sortCard}
  />
);

/** The page on which the favourite deposits are chosen and put in order. */
export const SortDeposit = ({ route }: ScreenProps<'sortDeposit'>) => (
  <SortFavorites
    type="deposit"
    data={route.params.data}
    title="مرتب کردن سپرده‌ها"
    description="سپرده‌هایی که می‌خواهید در صفحه خانه نمایش داده شود در بالا قرار دهید و اولویت بندی کنید."
    send={DepositsApi.sortDeposit}
  />
);
