import { navigate } from '@/core/navigation/navigation';
import type { Contact, DestinationGroup } from '@/core/types/contact';
import {
  filterDestinationBasedOnVoiceCommand,
  filterSourcesBasedOnVoiceCommand,
  selectWhichScreenBasedOnVoiceCommand,
} from './voice';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn() }));

const named = (...ids: number[]) => ids.map((id) => ({ contact: { id, number: `010000000000${id}` } }));
const contact = (id: number): Contact => ({ id, number: `${id}`, contactType: 'DEPOSIT' });
const groups: DestinationGroup[] = [
  { owner: 'رضا', data: [contact(1), contact(2)] },
  { owner: 'مادر', data: [contact(3)] },
];

it('narrows the book to the destinations that were named, or to the only one', () => {
  expect(filterDestinationBasedOnVoiceCommand(groups, { destinations: named(1, 3) })).toEqual([
    { owner: 'رضا', data: [contact(1)] },
    { owner: 'مادر', data: [contact(3)] },
  ]);
  expect(filterDestinationBasedOnVoiceCommand(groups, { destinations: named(2) })).toEqual(contact(2));
});

it('keeps a list of sources whole if none of it was named', () => {
  const sources = { favoriteItems: [contact(1), contact(2)], otherItems: [contact(3)] };
  expect(filterSourcesBasedOnVoiceCommand(sources, { sources: named(2) })).toEqual({
    favoriteItems: [contact(2)],
    otherItems: [contact(3)],
  });
});

it('goes on to the amount from one source, to the tab from several, and nowhere without a destination', () => {
  const open = (sources: number[], destination: Contact | DestinationGroup[]) => {
    jest.mocked(navigate).mockClear();
    selectWhichScreenBasedOnVoiceCommand({ amount: 5, sources: named(...sources) }, destination);
    return jest.mocked(navigate).mock.calls[0];
  };
  expect(open([1], contact(3))).toEqual([
    'amount',
    expect.objectContaining({
      destination: contact(3),
      source: { type: 'DEPOSIT', info: expect.objectContaining({ accountNumber: '0100000000001' }) },
    }),
  ]);
  expect(open([1, 2], contact(3))?.[1]).toMatchObject({ screen: 'Transfer', params: { destination: contact(3) } });
  expect(open([1], groups)).toBeUndefined();
});
