/*
 * Checks when the page opens a bill from a voice command. The page itself is real, while the calls
 * to the bank, the scanner and the list of saved bills are replaced. The tests control when the
 * lists arrive and then look at the calls to `navigate`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { ContactsApi, PaymentApi } from '../api';
import { Bill } from './Bill';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // There is no navigator around the page here, so the focus has to be given.
  useIsFocused: () => true,
}));
/**
 * Holds the page's latest reload function, so that a test can play the return to the page. Jest
 * moves `jest.mock` calls above the imports and lets their factories use outer variables only if
 * the name starts with "mock".
 */
let mockReturn = () => {};
jest.mock('@/core/hooks/useReturn', () => ({ useReturn: (reload: () => void) => void (mockReturn = reload) }));
jest.mock('@/core/navigation/navigation');
jest.mock('../api', () => ({ PaymentApi: { getBillTypes: jest.fn() }, ContactsApi: { getContacts: jest.fn() } }));
jest.mock('@/core/net/HttpService', () => ({}));
jest.mock('./FrequentlyBills', () => ({ FrequentlyBills: () => null }));
jest.mock('./useBillScanner', () => ({ useBillScanner: () => ({}) }));

it('opens the bill of a voice command once, and not again on the way back', async () => {
  jest.mocked(PaymentApi.getBillTypes).mockResolvedValue({ data: { tel: { title: 'تلفن' } } } as never);
  jest.mocked(ContactsApi.getContacts).mockResolvedValue({ data: [] } as never);
  const sources = [{ contact: { number: '111' } }];
  const voiceCommand = { sources, destinations: [{ contact: { number: '02188888888' } }] };
  const props = { route: { params: { voiceCommand } } } as ComponentProps<typeof Bill>;

  drawWithStore(<Bill {...props} />);
  // Lets the resolved promises settle, so that both lists arrive and the spoken bill opens.
  await act(async () => {});
  await act(async () => mockReturn());

  // The second call proves that the return did reload the saved bills. Without it, a single
  // navigation would prove little.
  expect(ContactsApi.getContacts).toHaveBeenCalledTimes(2);
  expect(jest.mocked(navigate).mock.calls).toMatchObject([
    ['billPayment', { billType: { id: 'tel', billId: '02188888888' }, voiceSources: sources }],
  ]);
});

it('drops a voice command when the customer has chosen a kind before the saved bills came', async () => {
  // The mocks are shared, so the calls of the first test would otherwise be counted here.
  jest.clearAllMocks();
  // Replaced by the promise's own `resolve`, so the saved bills come only when the test calls it.
  let arrive = (_answer: never) => undefined as void;
  jest.mocked(PaymentApi.getBillTypes).mockResolvedValue({ data: { tel: { title: 'تلفن' } } } as never);
  jest.mocked(ContactsApi.getContacts).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const voiceCommand = {
    sources: [{ contact: { number: '111' } }],
    destinations: [{ contact: { number: '02188888888' } }],
  };
  drawWithStore(<Bill {...({ route: { params: { voiceCommand } } } as ComponentProps<typeof Bill>)} />);

  await act(async () => {});
  fireEvent.press(screen.getByText('تلفن'));
  await act(async () => arrive({ data: [] } as never));
  // The lengths must match as well, so this also proves that there was no second navigation.
  expect(jest.mocked(navigate).mock.calls).toMatchObject([['billPayment', { voiceSources: undefined }]]);
});
