/*
 * Checks which of a service's links is followed and with what arguments. Each row holds the links
 * and all the calls they should cause, and every way of opening something is mocked, so a row also
 * fails if a second link is opened besides the right one.
 */
import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import type { ServiceItem } from '@/core/net/ContentApi';
import { openOutside } from '@/core/openOutside';
import { dialog } from '@/platform/dialog';
import { onServicePress } from './onServicePress';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn(), handleInternalPageNavigate: jest.fn() }));
jest.mock('@/core/openOutside', () => ({ openOutside: jest.fn() }));
jest.mock('@/platform/dialog', () => ({ dialog: { ask: jest.fn() } }));

// The empty `external_webpage` shows that a blank link is passed over. The row with
// `TabScreens/Card` shows the opposite for an unknown page: it opens nothing, and `static` isn't
// tried in its place.
test.each<[ServiceItem, unknown[][]]>([
  [{ external_webpage: 'https://a.test', internal_page: 'cheque' }, [['https://a.test']]],
  [{ external_webpage: '', internal_webpage: '/a' }, [['webView', { uri: '/a', title: 'نام' }]]],
  [{ internal_page: 'cheque', static: 'rules' }, [['cheque']]],
  [{ internal_page: 'Deposits' }, [['Deposits']]],
  [{ internal_page: 'TabScreens/Card', static: 'rules' }, []],
  [{ internal_function: 'openingDeposit', static: 'rules' }, [['auth', {}]]],
  [{ internal_function: 'sendFeedback' }, [['feedback', { title: 'نام', body: 'شرح' }]]],
  [{ internal_function: 'other' }, [[{ title: 'نام', message: 'شرح' }]]],
  [{ static: 'rules' }, [['staticPage', { title: 'rules' }]]],
  [{}, []],
])('%j opens %j', (links, opened) => {
  // The mocks are shared by all rows, so calls of the row before must go first.
  jest.clearAllMocks();
  onServicePress({ title: 'نام', body: 'شرح', ...links });
  // Collects the calls by way of opening, not by time.
  const ways = [navigate, handleInternalPageNavigate, openOutside, dialog.ask] as jest.Mock[];
  expect(ways.flatMap((way) => way.mock.calls)).toEqual(opened);
});
