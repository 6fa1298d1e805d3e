/*
 * Draws two lists of accounts under their own headings, with the ways to arrange them and to add
 * one. The caller brings the texts, the row components and the handlers, so deposits and cards can
 * share the layout. Nothing is kept here: what is shown follows from the two arrays in `list`.
 */
import type { ComponentType } from 'react';
import { IsAllowed } from '@/components/allowed/IsAllowed';
import { GrayButton } from '@/components/button/GrayButton';
import { CommonList } from '@/components/list/CommonList';
import { FlatListHeader } from '@/components/list/FlatListHeader';
import type { ListPair } from '@/core/types/common';
import type { PermissionKeys } from '@/core/util/permissions';

interface Group<Account> {
  title: string;
  /**
   * Declare it outside the screen's render: React takes a newly made component for another type
   * and would mount the rows anew.
   */
  Row: ComponentType<{ item: Account; index: number }>;
}

interface Props<Account> {
  list: ListPair<Account>;
  favourites: Group<Account>;
  others: Group<Account>;
  /** Where the lines between the rows begin. */
  left: number;
  /**
   * Offered in the first heading if there is something to arrange: two favourites, or one account
   * among the others. A single favourite alone isn't enough.
   */
  onArrange: () => void;
  /**
   * The icon and the button share these, so they have the same label, handler and required
   * permission.
   */
  add: { label: string; onPress: () => void; permission?: PermissionKeys };
}

/**
 * A tab's favourite deposits or cards, then the others. An account is added with the plus icon of the second list or,
 * if that list is empty, with a button.
 */
export const AccountLists = <Account extends object>({
  list: { favoriteItems, otherItems },
  favourites,
  others,
  left,
  onArrange,
  add,
}: Props<Account>) => (
  <>
    <CommonList
      data={favoriteItems}
      itemTemplate={favourites.Row}
      left={left}
      ListHeaderComponent={
        <FlatListHeader
          title={favourites.title}
          hasSecondSection
          hasEditButton={favoriteItems.length > 1 || otherItems.length > 0}
          onEditPress={onArrange}
        />
      }
    />
    <CommonList
      data={otherItems}
      itemTemplate={others.Row}
      left={left}
      ListHeaderComponent={
        <FlatListHeader
          title={others.title}
          hasSecondSection
          hasIcon
          iconName="PlusLine"
          accessibilityLabel={add.label}
          editPermission={add.permission}
          onPress={add.onPress}
        />
      }
    />
    {otherItems.length === 0 && (
      <IsAllowed mustHave={add.permission}>
        <GrayButton label={add.label} icon="PlusLine" onPress={add.onPress} />
      </IsAllowed>
    )}
  </>
);
