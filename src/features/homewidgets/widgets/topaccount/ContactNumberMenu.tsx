import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Avatar, CustomText, FlatListItems, NewModalSheet, Press, type SheetHandle } from '@/components';
import type { Id } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  options: Contact[];
  owner: string;
  avatarId?: Id | null;
  onOptionPress: (contact: Contact) => void;
  style?: StyleProp<ViewStyle>;
  /** The element that opens the menu when it is pressed. */
  children: ReactNode;
}

/** Both are high enough for the largest font size. */
const HEADER_HEIGHT = 80;
const ROW_HEIGHT = 80;

/** Asks to which of a person's numbers the money goes. */
export const ContactNumberMenu = ({ options, owner, avatarId, onOptionPress, style, children }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const title = `انتقال به ${owner}`;
  const choose = (contact: Contact) => {
    sheet.current?.dismiss();
    onOptionPress(contact);
  };
  return (
    <>
      <Press onPress={() => sheet.current?.present()} style={style}>
        {children}
      </Press>
      <NewModalSheet
        ref={sheet}
        scrollable
        snapPoints={[HEADER_HEIGHT + options.length * ROW_HEIGHT]}
        accessibilityLabel={title}
        headerComponent={
          <View style={styles.header}>
            <Avatar avatarId={avatarId} size={24} />
            <CustomText textMessage={title} style={styles.title} />
          </View>
        }
      >
        {options.map((contact, index) => (
          <FlatListItems.MyDestination key={index} item={contact} touchable onPress={choose} />
        ))}
      </NewModalSheet>
    </>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.small,
    paddingHorizontal: INNER_CARD_SPACE.large,
    paddingBottom: INNER_CARD_SPACE.large,
  },
  title: { flex: 1 },
});
