import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatList, FlatListItems } from '@/components';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { ContactHeader } from './ContactHeader';

interface Props {
  contacts: readonly DestinationGroup[];
  onPress: (contact: Contact) => void;
}

/** Accounts under their owners, in a sheet. */
export const SourceAndDestinations = ({ contacts, onPress }: Props) => {
  const sections = useMemo(
    () => contacts.map((group, index) => ({ ...group, title: String(index), data: recordsIn(group.data) })),
    [contacts],
  );
  return (
    <View style={styles.ground}>
      <FlatList.SectionList
        modal
        data={sections}
        stickySectionHeadersEnabled
        renderSectionHeader={({ section }) => <ContactHeader section={section} />}
        renderItem={({ item }) => <FlatListItems.MyDestination item={item} touchable onPress={onPress} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: Colors.background },
});
