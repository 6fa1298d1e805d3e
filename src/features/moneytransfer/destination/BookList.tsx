import { memo, useMemo, useState } from 'react';
import { FlatList, FlatListItems } from '@/components';
import { useLocked } from '@/core/hooks/useLocked';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import { ContactHeader } from '@/features/transactionhistory';

interface Props {
  groups: DestinationGroup[];
  reload: () => Promise<void>;
  select: (destination: Contact) => void;
  onEditPress: (contact: Contact) => void;
}

type Owner = Omit<DestinationGroup, 'data'>;

// Each letter typed into the search creates new groups. The memoized header gets only the owner's fields, so it renders
// again only if they change.
const ownerOf = (section: object): Owner => {
  const { owner, mySelf, avatarId } = section as DestinationGroup;
  return { owner, mySelf, avatarId };
};

const Header = memo((owner: Owner) => <ContactHeader section={owner} />);

const Destination = memo(
  ({ item, select, onEditPress, ...owner }: Owner & { item: Contact } & Pick<Props, 'select' | 'onEditPress'>) => (
    <FlatListItems.MyDestination
      item={item}
      section={owner}
      touchable
      hasEditButton
      onPress={(contact, avatarId) => select({ ...contact, avatarId, fullName: owner.owner ?? contact.fullName })}
      onEditPress={(contact) => onEditPress(contact)}
    />
  ),
);

export const BookList = ({ groups, reload, ...handlers }: Props) => {
  const select = useLocked(handlers.select);
  const onEditPress = useLocked(handlers.onEditPress);
  const sections = useMemo(() => groups.map((group) => ({ ...group, title: group.owner ?? '' })), [groups]);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    void reload().then(() => setRefreshing(false));
  };

  return (
    <FlatList.SectionList<Contact>
      modal
      data={sections}
      customkey="id-number"
      stickySectionHeadersEnabled
      refreshing={refreshing}
      onRefresh={refresh}
      renderSectionHeader={({ section }) => <Header {...ownerOf(section)} />}
      renderItem={({ item, section }) => (
        <Destination item={item} select={select} onEditPress={onEditPress} {...ownerOf(section)} />
      )}
    />
  );
};
