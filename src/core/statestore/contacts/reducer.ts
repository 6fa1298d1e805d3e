import type { Reducer } from 'redux';
import type { DestinationGroup } from '../../types/contact';
import { CLEAR_CUSTOMER, GET_DESTINATION_CONTACTS, GET_MY_DESTINATION_CONTACTS } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface ContactsState {
  destinationContacts: DestinationGroup[];
  myDestinationContacts: DestinationGroup[];
}

const initialContactsState: ContactsState = { destinationContacts: [], myDestinationContacts: [] };

export const contactsReducer: Reducer<ContactsState, RootAction> = (state = initialContactsState, action) => {
  switch (action.type) {
    case GET_DESTINATION_CONTACTS:
      return { ...state, destinationContacts: action.payload };
    case GET_MY_DESTINATION_CONTACTS:
      return { ...state, myDestinationContacts: action.payload };
    case CLEAR_CUSTOMER:
      return initialContactsState;
    default:
      return state;
  }
};
