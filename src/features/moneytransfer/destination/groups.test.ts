import type { Contact, DestinationGroup } from '@/core/types/contact';
import { applyChange, groupOf, sortBasedOnInputValue, withoutNumber } from './groups';

const own: Contact = { id: 1, number: '0200111', contactType: 'DEPOSIT' };
const card: Contact = { id: 1, number: '6037222', contactType: 'CARD' };
const iban: Contact = { id: 2, number: 'IR88333', contactType: 'IBAN' };
const shop: Contact = { id: 3, number: '6104444', contactType: 'CARD' };

const groups: DestinationGroup[] = [
  { owner: 'سارا', mySelf: true, data: [own] },
  { owner: 'سارا', data: [card, iban] },
  { owner: 'فروشگاه 333', data: [shop] },
];
const contactsIn = (found: DestinationGroup[]) => found.map(({ data }) => data);

it('keeps a whole group for its owner, and single contacts for their number', () => {
  expect(contactsIn(sortBasedOnInputValue(groups, '333'))).toEqual([[iban], [shop]]);
  expect(sortBasedOnInputValue(groups, 'R')).toEqual([]);
});

it('hides the source, and the group that held nothing else', () => {
  expect(contactsIn(withoutNumber(groups, own.number))).toEqual([[card, iban], [shop]]);
});

it('changes the contact that was meant, though another has its id and its owner’s name', () => {
  expect(groupOf(groups, card)).toBe(groups[1]);
  expect(contactsIn(applyChange(groups, { contact: card, becomes: null }))).toEqual([[own], [iban], [shop]]);
});

it('takes no automatic transfer away with a new title', () => {
  const saved = { ...iban, automaticTransfer: { id: 9 } };
  const renamed = { contact: iban, becomes: { title: 'صاحبخانه' } };
  expect(contactsIn(applyChange([{ data: [saved] }], renamed))).toEqual([[{ ...saved, title: 'صاحبخانه' }]]);
});
