import type { DestinationGroup, DestinationOwner } from '../types/contact';
import { recordsIn } from './records';

/** The saved accounts of each owner. One without a number can't be shown or paid to, so it is left out. */
export const toGroups = (owners: DestinationOwner[]): DestinationGroup[] =>
  recordsIn(owners).map(({ owner, mySelf, avatarId, contacts }) => ({
    owner,
    mySelf,
    avatarId,
    data: recordsIn(contacts).filter(({ number }) => typeof number === 'string'),
  }));
