import { act, screen } from '@testing-library/react-native';
import { HttpError } from '@/core/net/transport';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { Bell } from './Bell';

const mockAsk = jest.fn();
jest.mock('@/core/net/HttpService', () => ({ HttpService: { get: () => mockAsk() } }));
jest.mock('@/features/usersettings', () => jest.requireActual('@/features/usersettings/messages/countUnread'));
jest.mock('../frame/useAfterWidgets', () => ({ useAfterWidgets: () => true }));

test.each([
  ['how many messages wait', () => Promise.resolve({ data: { totalUnread: 12 } }), ['12']],
  ['nothing when none do', () => Promise.resolve({ data: { totalUnread: 0 } }), []],
  ['nothing when the bank does not answer', () => Promise.reject(new HttpError('offline')), []],
  ['nothing when the answer is empty', () => Promise.resolve({ data: null }), []],
])('the bell tells %s', async (_, answer, badge) => {
  mockAsk.mockImplementation(answer);
  drawWithStore(<Bell />, { app: { unreadMessage: 5 } });
  await act(async () => {});
  expect(screen.queryAllByText(/\d/).map(({ props }) => props.children)).toEqual(badge);
});
