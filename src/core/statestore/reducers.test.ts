import { getFontSizeRatio, setSettingsData } from './settings/actions';
import { testStore } from './testStore';
import { getUserInfo } from './user/actions';
import { initUserData } from './user/initUserData';
import { getWidgetsData } from './widgets/actions';

it('merges a part of the customer’s record, and clears what comes without a value', () => {
  const store = testStore({ user: { firstName: 'سارا', cif: '42', foreignId: '1', phoneNumber: '09120000000' } });
  store.dispatch(getUserInfo({ avatarId: 7, firstName: undefined, cif: null, foreignId: undefined }));
  const { user } = store.getState();
  expect(user).toMatchObject({ avatarId: 7, firstName: '', cif: null, phoneNumber: '09120000000' });
  expect(user.foreignId).toBeUndefined();
});

it('keeps the file token of the sign-in when the customer’s record is read again', () => {
  const store = testStore({ user: { customerDefinitionStatus: 'PENDING' } });
  store.dispatch(initUserData({ firstName: 'سارا', permissions: ['login'], referralDTO: { canRefer: true } }, 'token'));
  store.dispatch(initUserData({ firstName: 'سارا', referralDTO: { canRefer: false } }, ''));
  expect(store.getState().user).toMatchObject({
    firstName: 'سارا',
    fileToken: 'token',
    permissions: [],
    referralCodeObj: { canRefer: false },
    customerDefinitionStatus: 'PENDING',
  });
});

it.each([
  ['nothing', [], 1, 'true'],
  ['a number as text', [{ key: 'FONT_SIZE', value: '1.1' }], 1.1, 'true'],
  ['no size', [{ key: 'FONT_SIZE', value: 0 }], 1, 'true'],
  ['biometrics switched off', [{ key: 'BIOMETRIC_AUTH_ON_TRX', value: 'false' }], 1, 'false'],
  ['biometrics without a value', [{ key: 'BIOMETRIC_AUTH_ON_TRX', value: null }], 1, 'true'],
])('reads preferences with %s', (_, preferences, fontSizeRatio, biometricAuthOnTrx) => {
  const store = testStore({ settings: { fontSizeRatio: 1.2, biometricAuthOnTrx: 'false' } });
  store.dispatch(setSettingsData(preferences));
  expect(store.getState().settings).toMatchObject({ config: preferences, fontSizeRatio, biometricAuthOnTrx });
});

it('tells both slices of a new text size', () => {
  const store = testStore();
  store.dispatch(getFontSizeRatio(1.2));
  expect([store.getState().app.fontSizeRatio, store.getState().settings.fontSizeRatio]).toEqual([1.2, 1.2]);
});

it('replaces all widgets at once; of two of a kind the last one’s settings hold', () => {
  const store = testStore({ widgets: { widgetId: { club: 1 }, types: ['club'] } });
  store.dispatch(
    getWidgetsData([
      { id: 5, widget: { type: 'card', title: 'کارت‌ها', totalLength: 3 } },
      {
        id: 6,
        userConfig: { choice: [1] },
        widget: { type: 'card', title: 'کارت‌ها', totalLength: 4, filterMaxLength: 2 },
      },
    ]),
  );
  const { widgets } = store.getState();
  expect(widgets).toMatchObject({ types: ['card', 'card'], userConfig: { card: { choice: [1] } } });
  expect(widgets.widgetId).toEqual({ card: 6 });
  expect(widgets.details.card).toMatchObject({ total: 4, maxLength: 2 });
  expect(widgets.mineWidget.map(({ id, type }) => [id, type])).toEqual([
    [5, 'userWidget'],
    [6, 'userWidget'],
  ]);
});
