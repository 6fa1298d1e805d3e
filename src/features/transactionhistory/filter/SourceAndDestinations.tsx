/*
 * Turns groups of accounts into the sections of a list with sticky headers, and passes the pressed
 * account to `onPress`.
 */
import { useMemo } from 'react';
import { FlatList, FlatListItems } from '@/components';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import { recordsIn } from '@/core/util/records';
import { ContactHeader } from './ContactHeader';

interface Props {
  contacts: readonly DestinationGroup[];
  onPress: (contact: Contact) => void;
}

/** The accounts to choose from, grouped by owner. */
export const SourceAndDestinations = ({ contacts, onPress }: Props) => {
  // Each section keeps the fields of its group for the header. Its title is its position, "0" for
  // the first, and replaces a title of the group. The sections are rebuilt only when `contacts`
  // changes.
  const sections = useMemo(
    () => contacts.map((group, index) => ({ ...group, title: String(index), data: recordsIn(group.data) })),
    [contacts],
  );
  return (
    <FlatList.SectionList
      modal
      data={sections}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section }) => <ContactHeader section={section} />}
      renderItem={({ item }) => <FlatListItems.MyDestination item={item} touchable onPress={onPress} />}
    />
  );
};
