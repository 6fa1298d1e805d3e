/*
 * Lays out the deposits in two groups, favourites and others, which differ only in title and
 * looks. A press on a row opens that deposit's details, and the skeleton stands in until there is
 * a list.
 */
import { AccountLists, CommonListSkeleton, DEPOSIT_LOOKS, MyDeposit, MyDepositSkeleton } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Deposit, DepositList } from '@/core/types/deposit';

const openDetails = (accountNumber: string) => navigate(ROUTE_NAMES.depositDetail, { accountNumber });
const openProducts = () => navigate(ROUTE_NAMES.depositTypes);

/**
 * Declared outside `DepositCards`, as is `Other`: a component created during a render would be a
 * new type each time, and React would mount the rows anew.
 */
const Favourite = ({ item }: { item: Deposit }) => (
  <MyDeposit item={item} onDepositPress={openDetails} {...DEPOSIT_LOOKS.favourite} />
);
const Other = ({ item }: { item: Deposit }) => (
  <MyDeposit item={item} onDepositPress={openDetails} {...DEPOSIT_LOOKS.other} />
);

/**
 * The page for sorting gets the very list shown here as its parameter.
 */
export const DepositCards = ({ list }: { list: DepositList }) => (
  <AccountLists
    list={list}
    favourites={{ title: 'سپرده‌های منتخب', Row: Favourite }}
    others={{ title: 'سایر سپرده‌ها', Row: Other }}
    left={0}
    onArrange={() => navigate(ROUTE_NAMES.sortDeposit, { data: list })}
    add={{ label: 'افتتاح سپرده', onPress: openProducts, permission: PERMISSION_KEYS.OPEN_ACCOUNT }}
  />
);

export const DepositCardsSkeleton = () => (
  <>
    <CommonListSkeleton rows={2} itemTemplate={MyDepositSkeleton} left={0} />
    <CommonListSkeleton rows={1} itemTemplate={MyDepositSkeleton} left={0} />
  </>
);
