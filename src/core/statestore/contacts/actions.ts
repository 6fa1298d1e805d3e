import type { DestinationGroup } from '../../types/contact';
import { GET_DESTINATION_CONTACTS, GET_MY_DESTINATION_CONTACTS } from '../actionTypes';

export const setDestinationContacts = (payload: DestinationGroup[]) =>
  ({ type: GET_DESTINATION_CONTACTS, payload }) as const;

/** The destinations that are the customer's own accounts. */
export const setMyDestinationContacts = (payload: DestinationGroup[]) =>
  ({ type: GET_MY_DESTINATION_CONTACTS, payload }) as const;
