import { useMemo, useState } from 'react';
import { FlatList, FlatListItems } from '@/components';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import { ContactHeader } from '@/features/transactionhistory';

interface Props {
  groups: DestinationGroup[];
  reload: () => Promise<void>;
  select: (destination: Contact) => void;
  onEditPress: (contact: Contact) => void;
}

export const BookList = ({ groups, reload, select, onEditPress }: Props) => {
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
      renderSectionHeader={({ section }) => <ContactHeader section={section} />}
      renderItem={({ item, section }) => (
        <FlatListItems.MyDestination
          item={item}
          section={section as DestinationGroup & typeof section}
          touchable
          hasEditButton
          onPress={(contact, avatarId) => select({ ...contact, avatarId })}
          onEditPress={(contact) => onEditPress(contact)}
        />
      )}
    />
  );
};
