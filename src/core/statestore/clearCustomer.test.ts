import {
  getAppPin,
  getSortedData,
  getTopInset,
  getUnreadMessage,
  refreshWidgets,
  setCommandVoiceData,
} from './app/actions';
import { getBpmsBiometricSign } from './bpms/actions';
import { getAllCards, getCardAmountLimitation } from './card/actions';
import { clearCustomer } from './clearCustomer';
import { getClubWidgetsData } from './club/actions';
import { setDestinationContacts, setMyDestinationContacts } from './contacts/actions';
import { getAllDeposits, getDepositAmountLimitation, getDepositDetails } from './deposit/actions';
import { getDigitalGift, getDigitalPresent } from './digitalGift/actions';
import { getGoalWidgetsData } from './goal/actions';
import { getReportWidgetsData } from './report/actions';
import { getFontSizeRatio, getUpdateVersion, setSettingsData } from './settings/actions';
import { newStore, type RootState } from './newStore';
import { getSuggestedTags, getTagsColor } from './tags/actions';
import { getTransactionWidgetsData } from './transaction/actions';
import { getTransferReason, getTransferTo } from './transfer/actions';
import { setIranianScore } from './user/actions';
import { initUserData } from './user/initUserData';
import { getWidgetsData } from './widgets/actions';

const contact = { number: '6815301012345678', contactType: 'CARD', title: 'مادر' } as const;

it('leaves the next customer nothing of the last one, but what the bank and the device had set', () => {
  const store = newStore();
  store.dispatch(getTopInset(44));
  store.dispatch(refreshWidgets());
  store.dispatch(getCardAmountLimitation(1, 2));
  store.dispatch(getDepositAmountLimitation(3, 4));
  store.dispatch(getDigitalPresent({ prefix: 'TAVORO-' }));
  store.dispatch(getUpdateVersion([{ latestVersion: '1.10.0' }]));
  store.dispatch(getTagsColor([{ color: 'GRAY', code: '#65676a' }]));
  store.dispatch(getTransferReason([{ id: 1, title: 'حقوق' }]));
  store.dispatch(setIranianScore({ totalWage: 66_000 }));
  const before = store.getState();

  store.dispatch(getAppPin({ code: '12345', date: new Date(), duration: 120 }));
  store.dispatch(getUnreadMessage(3));
  store.dispatch(setCommandVoiceData({ amount: 5_000, destinations: [{ contact }] }));
  store.dispatch(getSortedData([{ id: 1, title: '0200123456780', type: 'deposit' }]));
  store.dispatch(getBpmsBiometricSign(['POST-/api/bpms']));
  store.dispatch(getAllCards({ favoriteItems: [], otherItems: [{ id: 1, pan: contact.number }] }));
  store.dispatch(getClubWidgetsData([{ point: 7 }]));
  store.dispatch(setDestinationContacts([{ owner: 'مادر', data: [contact] }]));
  store.dispatch(setMyDestinationContacts([{ mySelf: true, data: [contact] }]));
  store.dispatch(getAllDeposits({ favoriteItems: [], otherItems: [] }));
  store.dispatch(getDepositDetails({ id: 1, accountNumber: '0200123456780', currentBalance: 5_000_000 }));
  store.dispatch(getDigitalGift({ minimumAmount: 1 }));
  store.dispatch(getGoalWidgetsData([{ title: 'سفر' }]));
  store.dispatch(getReportWidgetsData({ creditAmount: 9 }));
  store.dispatch(setSettingsData([{ key: 'BIOMETRIC_AUTH_ON_TRX', value: 'false' }]));
  store.dispatch(getFontSizeRatio(1.2));
  store.dispatch(getSuggestedTags([{ name: 'خانه' }]));
  store.dispatch(getTransactionWidgetsData({ transactions: [] }));
  store.dispatch(getTransferTo(contact));
  store.dispatch(initUserData({ firstName: 'سارا', permissions: ['login'], foreignId: '1' }, 'file-token'));
  store.dispatch(getWidgetsData([{ id: 5, widget: { type: 'card', title: 'کارت‌ها' } }]));

  const used = store.getState();
  const slices = Object.keys(before) as (keyof RootState)[];
  expect(slices.filter((slice) => used[slice] === before[slice])).toEqual([]);
  store.dispatch(clearCustomer());
  expect(store.getState()).toEqual(before);
});
