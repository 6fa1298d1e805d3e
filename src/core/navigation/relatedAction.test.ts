import { links } from '@/platform/links';
import { session } from '../session';
import { handleInternalPageNavigate, navigate } from './navigation';
import { onNotificationPress } from './relatedAction';

jest.mock('./navigation', () => ({ handleInternalPageNavigate: jest.fn(), navigate: jest.fn() }));
jest.mock('@/platform/links', () => ({ links: { open: jest.fn(async () => undefined) } }));

const opened = () =>
  [navigate, handleInternalPageNavigate, links.open].flatMap((open) => jest.mocked(open).mock.calls as unknown[]);

beforeEach(() => {
  jest.clearAllMocks();
  session.open();
});

const details = (title: string) => [['transactionDetails', { balance: null, referenceKey: 'F1', title }]];

test.each([
  [
    'the inbox before all else',
    { messageUniqueId: 'm1', internalUrl: 'https://a.example' },
    [['notifications', { uniqueId: 'm1' }]],
  ],
  [
    'a page before a transaction',
    { internalUrl: 'https://a.example', entityId: 'F1' },
    [['webView', { uri: 'https://a.example', title: '' }]],
  ],
  [
    'an address outside the app',
    { externalUrl: 'https://b.example', internalPage: 'settings' },
    [['https://b.example']],
  ],
  ['a screen', { internalPage: 'TabScreens/Card', entityId: 'F1' }, [['TabScreens/Card']]],
  ['a transaction', { entityId: 'F1', notificationType: 'FUND_TRANSFER' }, details('انتقال وجه')],
  ['a transaction of no known kind', { entityId: 'F1', notificationType: 'GENERAL' }, details('')],
  ['nothing', { internalUrl: { toString: 'x' }, entityId: '' }, []],
  ['nothing', null, []],
])('a notification leads to %s', async (_, record, expected) => {
  await onNotificationPress(record);
  expect(opened()).toEqual(expected);
});

test('nothing is opened before the customer has signed in', async () => {
  session.requireSignIn();
  await onNotificationPress({ entityId: 'F1' });
  expect(opened()).toEqual([]);
  session.open();
  expect(opened()).toEqual(details(''));
});
