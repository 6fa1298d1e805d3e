import type { DestinationGroup } from '../../types/contact';
import { GET_DESTINATION_CONTACTS, GET_MY_DESTINATION_CONTACTS } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface ContactsState {
  destinationContacts: DestinationGroup[];
  myDestinationContacts: DestinationGroup[];
}

export const contactsReducer = newReducer<ContactsState>(
  { destinationContacts: [], myDestinationContacts: [] },
  {
    [GET_DESTINATION_CONTACTS]: 'destinationContacts',
    [GET_MY_DESTINATION_CONTACTS]: 'myDestinationContacts',
  },
);
