/*
 * Checks what a press on the picture tile, a shortcut and a frequent destination opens. Each test
 * draws the real widget with a store through `draw`, presses it, and then looks at the mocked ways
 * of opening a page or at the transfer state. Only the request for data, the navigation, the
 * opening outside and the card sheet are replaced.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Image } from 'react-native';
import { handleInternalPageNavigate, navigate } from '@/core/navigation/navigation';
import { openOutside } from '@/core/openOutside';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { WidgetsApi } from '../api';
import { ShortcutWidget } from './shortcut/ShortcutWidget';
import { StaticWidget } from './static/StaticWidget';
import { TopAccount } from './topaccount/TopAccount';

// `draw` sets the answer before each drawing, so no request leaves the test.
jest.mock('../api', () => ({ WidgetsApi: { getWidgetData: jest.fn() } }));
jest.mock('@/core/navigation/navigation');
jest.mock('@/core/openOutside');
jest.mock('@/features/cardaccounts', () => ({ IssueCardActions: () => null }));

// The mocks are shared by all tests here. Without this, calls from an earlier case would still be
// in the lists that `opened` returns.
beforeEach(() => jest.clearAllMocks());

/**
 * `widgets` is spread last, so a test can add to the widgets' state or replace the ids given here.
 */
const draw = async (widget: ReactElement, data: unknown, widgets: object = {}) => {
  jest.mocked(WidgetsApi.getWidgetData).mockResolvedValue({ status: 200, headers: {}, data });
  const drawn = drawWithStore(widget, {
    widgets: { widgetId: { static: 1, shortcut: 2, top_account: 3 }, ...widgets },
  });
  // Lets the mocked answer arrive and the widget render it before the test looks for anything.
  await act(async () => {});
  return drawn.store;
};
const press = () => fireEvent.press(screen.getByRole('button'));
/**
 * The calls come in a fixed order: `navigate`, `openOutside`, `handleInternalPageNavigate`. The
 * expected lists in the table below follow the same order.
 */
const opened = () => [navigate, openOutside, handleInternalPageNavigate].map((open) => jest.mocked(open).mock.calls);

describe('the picture tile', () => {
  const drawTile = (staticConfig?: object) =>
    draw(<StaticWidget />, {}, { details: { static: { title: 'باشگاه', backgroundImage: '/a.png', staticConfig } } });

  // The cases fix the order of precedence. An internal web page wins over an external one, an
  // empty string is passed over, and an external page wins over an internal page. An unknown
  // function or no configuration opens nothing.
  it.each([
    [{ external_webpage: 'b', internal_webpage: 'a' }, [[['webView', { uri: 'a', title: '' }]], [], []]],
    [{ internal_webpage: '', internal_page: 'cheque', external_webpage: 'b' }, [[], [['b']], []]],
    [{ internal_function: 'ISSUE_CARD', internal_page: 'cheque' }, [[], [], [['cheque']]]],
    [{ internal_function: 'OTHER' }, [[], [], []]],
    [undefined, [[], [], []]],
  ])('follows the first target of %j', async (staticConfig, calls) => {
    await drawTile(staticConfig);
    // The tile ignores presses while its picture is loading, so the load has to be reported first.
    fireEvent(screen.UNSAFE_getByType(Image), 'load');
    press();
    expect(opened()).toEqual(calls);
  });

  it('waits for its picture, but not for a broken one', async () => {
    await drawTile({ internal_page: 'cheque' });
    press();
    expect(handleInternalPageNavigate).not.toHaveBeenCalled();
    // After the error the title takes the place of the picture, which is why the next press can
    // find it by its text.
    fireEvent(screen.UNSAFE_getByType(Image), 'error');
    fireEvent.press(screen.getByText('باشگاه'));
    expect(handleInternalPageNavigate).toHaveBeenCalledWith('cheque');
  });
});

// A type without a case of its own, such as `PACKAGE`, opens nothing. Only `cardToCard` leaves the
// transfer type at `CARD`.
it.each([
  ['cardToCard', [['TabScreens', { screen: 'Transfer' }]], 'CARD'],
  ['topUp', [['topUp']], 'ALL'],
  ['bill', [['bill']], 'ALL'],
  ['cheque', [['cheque']], 'ALL'],
  ['PACKAGE', [], 'ALL'],
])('the shortcut %s opens %j', async (type, calls, transferType) => {
  // The null entry must be dropped: `getByRole` in `press` fails unless there is exactly one
  // button.
  const availableChoices = [null, { label: 'میانبر', type }];
  const store = await draw(<ShortcutWidget />, {}, { defaultConfig: { shortcut: { availableChoices } } });
  press();
  expect(jest.mocked(navigate).mock.calls).toEqual(calls);
  expect(store.getState().transfer.type).toBe(transferType);
});

describe('a frequent destination', () => {
  it.each([
    ['CARD', 'transferTo', 'transferToShaba'],
    ['IBAN', 'transferToShaba', 'transferTo'],
  ] as const)("of kind %s goes into %s with its holder's picture and name", async (contactType, field, other) => {
    const contact = { number: '1', contactType, avatarId: 5 };
    const store = await draw(<TopAccount />, [{ owner: 'رضا', avatarId: 7, contacts: [contact] }]);
    press();
    // The holder's picture, 7, replaces the contact's own, 5.
    const destination = { ...contact, avatarId: 7, fullName: 'رضا' };
    expect(store.getState().transfer[field]).toEqual(destination);
    expect(store.getState().transfer[other]).toBeFalsy();
    expect(navigate).toHaveBeenCalledWith('TabScreens', { screen: 'Transfer', params: { destination } });
  });

  // An empty owner gets the text for a missing name, and without contacts there is no destination
  // to open.
  it('without a name or numbers is drawn, and opens nothing', async () => {
    await draw(<TopAccount />, [{ owner: '' }]);
    fireEvent.press(screen.getByText('بدون نام'));
    expect(navigate).not.toHaveBeenCalled();
  });
});
