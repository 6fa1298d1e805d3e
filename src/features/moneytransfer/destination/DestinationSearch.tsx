import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorWidgetContainer, SheetScrollView } from '@/components';
import type { Contact } from '@/core/types/contact';
import { SPACE_AROUND } from '@/theme/sizes';
import { isSameNumber } from '../account';
import { Hint } from '../parts/Hint';
import { UserInfoSkeleton } from '../parts/UserInfoTemplate';
import { BookList } from './BookList';
import { DestinationField } from './DestinationField';
import { sortBasedOnInputValue, withoutNumber } from './groups';
import { Holder } from './Holder';
import { judgeNumber, searchTextOf } from './typedNumber';
import type { Book } from './useBook';

interface Props {
  book: Book;
  sourceNumber?: string;
  select: (destination: Contact) => void;
  onEditPress: (contact: Contact) => void;
}

const REST_MS = 100;

/** The text, updated only after a pause in typing, or at once when the field is emptied. */
function useRested(text: string) {
  const [rested, setRested] = useState(text);
  if (!text && rested) setRested('');
  useEffect(() => {
    const timer = setTimeout(() => setRested(text), REST_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return rested;
}

const Area = ({ children }: { children: ReactNode }) => (
  <SheetScrollView contentContainerStyle={styles.area}>{children}</SheetScrollView>
);

/**
 * The contents of the sheet, mounted whenever it opens: the field, and below it the saved destinations that match, or
 * else the holder of the number.
 */
export const DestinationSearch = ({ book, sourceNumber, select, onEditPress }: Props) => {
  const [inputValue, setInputValue] = useState('');
  const rested = useRested(inputValue);
  const searchText = searchTextOf(rested);
  const found = useMemo(
    () => withoutNumber(sortBasedOnInputValue(book.groups ?? [], searchText), sourceNumber),
    [book.groups, searchText, sourceNumber],
  );

  const insteadOfList = () => {
    // As soon as the number is edited, the holder of the old one is hidden.
    if (rested !== inputValue) return null;
    if (isSameNumber(searchText, sourceNumber)) return <Hint text="مقصد نمی‌تواند همان مبدأ انتقال باشد." />;
    const verdict = judgeNumber(rested);
    if (verdict === 'valid') return <Holder key={searchText} number={searchText} select={select} />;
    if (verdict === 'mistyped') return <Hint text="این شماره معتبر نیست. رقم‌های آن را دوباره بررسی کنید." />;
    if (book.groups) return null;
    if (book.failed) return <ErrorWidgetContainer missing="فهرست مقصدها" getData={() => void book.reload()} />;
    return <UserInfoSkeleton />;
  };

  return (
    <>
      <DestinationField inputValue={inputValue} onInputChange={(text) => setInputValue(text.replaceAll('-', ''))} />
      {found.length > 0 ? (
        <BookList groups={found} reload={book.reload} select={select} onEditPress={onEditPress} />
      ) : (
        <Area>{insteadOfList()}</Area>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  area: { paddingHorizontal: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
});
