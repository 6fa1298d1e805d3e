import { useRef, type Ref } from 'react';
import { TitledSheet, TourGuideAuxiliary, TourGuideElements, type SheetHandle } from '@/components';
import type { Contact } from '@/core/types/contact';
import { Colors } from '@/theme/colors';
import { numberOfRecord, type SourceRecord } from '../account';
import { ContactActions, type ContactActionsHandle } from './ContactActions';
import { DestinationSearch } from './DestinationSearch';
import { useBook } from './useBook';

interface Props {
  ref: Ref<SheetHandle>;
  selectedSource: SourceRecord | null;
  select: (destination: Contact) => void;
  closeModal: () => void;
}

/** The sheet in which the destination is chosen: a saved one, or a number that is typed or pasted. */
export const DestinationModal = ({ ref, selectedSource, select, closeModal }: Props) => {
  const book = useBook();
  const actions = useRef<ContactActionsHandle>(null);
  return (
    <>
      <TitledSheet
        ref={ref}
        title="مقصد انتقال وجه"
        snapPoints={['100%']}
        scrollable={false}
        backgroundColor={Colors.background}
        onChange={(index) => index === 0 && book.onOpen()}
        onClose={closeModal}
      >
        <TourGuideAuxiliary tourKey={TourGuideElements.transfer.destinationModal.tourKey} />
        <DestinationSearch
          book={book}
          sourceNumber={selectedSource ? numberOfRecord(selectedSource) : undefined}
          select={select}
          onEditPress={(contact) => actions.current?.open(contact)}
        />
      </TitledSheet>
      <ContactActions ref={actions} book={book} />
    </>
  );
};
