/*
 * Draws the lists and headers with a store and checks what a second drawing changes. One test is
 * about when rows are drawn again, the other about which buttons remain without a permission.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { CustomText } from '@/components/text/CustomText';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { FlatList, FlatListHeader } from '.';

/**
 * Declared once, so that each drawing gets the very same array and only the other props differ.
 */
const SECTIONS = [{ title: 'today', data: [{ id: 1 }, { id: 2 }] }];

test('rows of the same sections are drawn again only when asked for, and then by the newest function', () => {
  const list = (text: string, contacts = 0) => (
    <FlatList.SectionList
      data={SECTIONS}
      contacts={contacts}
      renderItem={({ item }) => <CustomText textMessage={`${text} ${item.id}`} />}
      renderSectionHeader={({ section }) => <FlatListHeader isSectionList title={section.title} />}
    />
  );
  const { rerender } = drawWithStore(list('old'));
  rerender(list('new'));
  // The new `renderItem` alone doesn't redraw the rows; the changed `contacts` below does.
  expect(screen.getByText('old 1')).toBeOnTheScreen();
  rerender(list('new', 1));
  expect(screen.getByText('new 1')).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'today' })).toBeOnTheScreen();
});

test('who may not edit finds nothing to press but the title that all may press', () => {
  const onPress = jest.fn();
  const header = (secondTitle?: string) => (
    <FlatListHeader
      title="سپرده‌ها"
      hasSecondSection
      secondTitle={secondTitle}
      hasIcon
      iconName="Plus"
      hasEditButton
      editPermission="open_account"
      onPress={onPress}
      onEditPress={onPress}
    />
  );
  const { rerender } = drawWithStore(header());
  // Without a second title, the icon's button and the edit button both depend on the permission.
  expect(screen.queryByRole('button')).toBeNull();
  rerender(header('همه'));
  fireEvent.press(screen.getByRole('button', { name: 'همه' }));
  // Both buttons share `onPress`, so the role query and this count concern the title's button
  // alone.
  expect(onPress).toHaveBeenCalledTimes(1);
});
