import { fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from '@/components/list';
import { CustomText } from '@/components/text/CustomText';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { AnimatedSearchBar } from './AnimatedSearchBar';

test('every change of the text is searched for at once, and so is nothing when the field is emptied', () => {
  const onSearch = jest.fn();
  drawWithStore(
    <AnimatedSearchBar search="و" onSearch={onSearch}>
      <FlatList.SectionList
        data={[{ title: '', data: [{ id: 1 }] }]}
        renderItem={() => <CustomText textMessage="پیغام" />}
      />
    </AnimatedSearchBar>,
  );
  expect(screen.getByText('پیغام')).toBeOnTheScreen();
  const field = screen.getByPlaceholderText('جستجو');
  fireEvent.changeText(field, 'وا');
  fireEvent.press(screen.getByRole('button'));
  expect(onSearch.mock.calls).toEqual([['وا'], ['']]);
});
