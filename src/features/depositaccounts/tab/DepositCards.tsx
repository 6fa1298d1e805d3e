import {
  DEPOSIT_LOOKS,
  FlatList,
  FlatListHeaderSkeleton,
  GrayButton,
  HeaderList,
  IsAllowed,
  MyDeposit,
  MyDepositSkeleton,
} from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Deposit, DepositList } from '@/core/types/deposit';

const openDetails = (accountNumber: string) => navigate(ROUTE_NAMES.depositDetail, { accountNumber });
const openProducts = () => navigate(ROUTE_NAMES.depositTypes);

const Favourite = ({ item }: { item: Deposit }) => (
  <MyDeposit item={item} onDepositPress={openDetails} {...DEPOSIT_LOOKS.favourite} />
);
const Other = ({ item }: { item: Deposit }) => (
  <MyDeposit item={item} onDepositPress={openDetails} {...DEPOSIT_LOOKS.other} />
);

/** The favourites, the others, and one way to open another deposit: the plus of the second card, or else a button. */
export const DepositCards = ({ list }: { list: DepositList }) => {
  const { favoriteItems, otherItems } = list;
  return (
    <>
      <FlatList.CommonList
        data={favoriteItems}
        itemTemplate={Favourite}
        left={0}
        ListHeaderComponent={
          <HeaderList
            title="سپرده‌های منتخب"
            hasSecondSection
            hasEditButton={favoriteItems.length > 1 || otherItems.length > 0}
            onEditPress={() => navigate(ROUTE_NAMES.sortDeposit, { data: list })}
          />
        }
      />
      <FlatList.CommonList
        data={otherItems}
        itemTemplate={Other}
        left={0}
        ListHeaderComponent={
          <HeaderList
            title="سایر سپرده‌ها"
            hasSecondSection
            hasIcon
            iconName="PlusLine"
            accessibilityLabel="افتتاح سپرده"
            editPermission={PERMISSION_KEYS.OPEN_ACCOUNT}
            onPress={openProducts}
          />
        }
      />
      {otherItems.length === 0 && (
        <IsAllowed mustHave={PERMISSION_KEYS.OPEN_ACCOUNT}>
          <GrayButton label="افتتاح سپرده" icon="PlusLine" onPress={openProducts} />
        </IsAllowed>
      )}
    </>
  );
};

const PLACEHOLDERS = [[{ id: 1 }, { id: 2 }], [{ id: 1 }]];

export const DepositCardsSkeleton = () =>
  PLACEHOLDERS.map((rows, index) => (
    <FlatList.CommonList
      key={index}
      data={rows}
      itemTemplate={MyDepositSkeleton}
      ListHeaderComponent={FlatListHeaderSkeleton}
      left={0}
    />
  ));
