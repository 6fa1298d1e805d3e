/*
 * Drives the page where Home's widgets are arranged, the pages where deposits are chosen for a
 * widget, and the lists of favourites. Each test works through the app's own controls and then
 * compares the result with the bank's books, which the helpers read directly, or with what the app
 * shows next. Every test starts signed in as Sara, with Home already loaded. Failures and delays
 * are prepared at the bank just before the step that meets them, so the order of those lines
 * matters.
 */
import type { Locator, Page } from '@playwright/test';
import { contactsOf } from '../../bank/books/contacts';
import { favouritesOf } from '../../bank/books/favourites';
import { homeOf } from '../../bank/routes/widgetcatalogue';
import { OUTSIDERS } from '../../bank/seed/month';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { homeHasAsked, openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * The name must end the label or be followed by a Persian comma. A widget whose longer name merely
 * begins with the same words is therefore not matched.
 */
const handle = (page: Page, name: string) => page.getByRole('slider', { name: new RegExp(`^جابه‌جایی ${name}(،|$)`) });
const sara = (bank: Bank) => bank.steer.customer(PEOPLE.sara.nationalCode);
/**
 * Builds a new array on each call, so a result taken before a save keeps the former order.
 */
const typesAt = (bank: Bank) => homeOf(sara(bank)).widgets.map(({ type }) => type);
const save = (page: Page) => button(page, 'ذخیره').click();
/**
 * Waiting for the button to go means that the bank has been asked before a test reads its books.
 * Tests that expect the save to fail or to hang use the plain click instead.
 */
const saveAndLeave = async (page: Page) => {
  await save(page);
  await expect(button(page, 'ذخیره')).toBeHidden();
};

/** The centre of an element. Hovering waits until the element is visible and has stopped moving. */
const centreOf = async (locator: Locator) => {
  await locator.hover();
  // Measured after the hover, because hovering may scroll the page. The mouse is then already on
  // the element, so a press can follow without another move. An element at x 20 with width 40
  // gives 40.
  return locator.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });
};

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  // Until its widgets are loaded, Home grows, and a press at its end can miss.
  await homeHasAsked(bank);
});

test('widgets are dragged past the edges by mouse and by finger, added once, and removed', async ({ page, bank }) => {
  // The height fixes where the edges are: the drag to 695 below ends five pixels above the bottom.
  await page.setViewportSize({ width: 390, height: 700 });
  await button(page, 'ویرایش چیدمان ویجت‌ها').click();
  const before = typesAt(bank);
  await page.getByRole('switch', { name: 'کارت‌ها', exact: true }).click();

  const from = await centreOf(handle(page, 'سپرده‌ها'));
  await page.mouse.down();
  await page.mouse.move(from.x, 695, { steps: 5 });
  // The button stays down until the last row is wholly in view. Releasing sooner could drop the
  // widget before the list has scrolled to its end.
  await expect(page.getByRole('listitem').last()).toBeInViewport({ ratio: 1 });
  await page.mouse.up();
  // Either of the last two rows will do here. The comparison after the save still demands that the
  // deposits come last among the saved widgets.
  await expect(handle(page, 'سپرده‌ها')).toHaveAttribute('aria-valuetext', /ردیف 1[67] از 17/);

  await page.getByRole('switch', { name: 'باشگاه تاورو' }).click();
  const { x, y } = await centreOf(handle(page, 'باشگاه تاورو'));
  // Playwright's own touchscreen can only tap, so the drag is sent as raw touch events over the
  // DevTools protocol, which ties this test to Chromium.
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  // With the handle at y 600, the finger goes to 570 and then to 30, close to the top edge, and
  // stays down there while the list scrolls.
  for (const to of [y - 30, 30]) {
    await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: to }] });
  }
  await expect(page.getByRole('heading', { name: 'اضافه کردن ویجت' })).toBeInViewport({ ratio: 1 });
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(handle(page, 'باشگاه تاورو')).toHaveAttribute('aria-valuetext', 'ردیف 1 از 17');

  // The save itself succeeds, but the list that the app reads after it does not come. The second
  // press must finish the job without sending the widgets again, which is why a single POST is
  // expected.
  bank.steer.next('GET /widgets/mine', 500, { title: 'خطا', message: 'فهرست نیامد.' });
  await save(page);
  await expect(page.getByText('فهرست نیامد.')).toBeVisible();
  await button(page, 'ذخیره').press('Enter');
  await expect(button(page, 'ذخیره')).toBeHidden();
  expect(bank.steer.requestsTo('POST /widgets/mine')).toHaveLength(1);
  // If the bank had card, deposit and top_account before, it must now have static, top_account and
  // deposit.
  expect(typesAt(bank)).toEqual(['static', ...before.filter((type) => !['card', 'deposit'].includes(type)), 'deposit']);
  await expect(button(page, 'باشگاه تاورو')).toBeInViewport();
  await expect(button(page, /کارت اصلی/)).toHaveCount(0);
});

test("a widget's deposits are limited, ordered by keyboard, and can be chosen again after none", async ({
  page,
  bank,
}) => {
  const open = () => button(page, 'انتخاب سپرده‌های خانه').click();
  // Undefined means that no choice was ever stored, while an empty array is a stored choice of
  // none. The test relies on this difference.
  const choice = () => homeOf(sara(bank)).widgets.find(({ type }) => type === 'deposit')?.userConfig.choice;
  const stars = page.getByRole('checkbox');

  bank.steer.next('GET /widgets/option/:id', 500, {});
  await open();
  await expect(button(page, 'تلاش مجدد، فهرست')).toBeVisible();
  // Pressed while the list is missing. The choice is still undefined further down, so nothing may
  // be stored from a list that did not load.
  await button(page, 'ذخیره').press('Enter');
  await stars.nth(3).click();
  await expect(page.getByText('تعداد آیتم‌ها بیش از حد مجاز است.')).toBeVisible();
  expect(choice()).toBeUndefined();

  // The first three start out chosen, which is why the fourth was refused above. Clicking them
  // clears the choice.
  for (const index of [0, 1, 2]) await stars.nth(index).click();
  await button(page, 'ذخیره').press('Enter');
  await expect.poll(choice).toEqual([]);

  await open();
  await stars.nth(0).click();
  await stars.nth(2).click();
  // Two steps down bring the first row to third place, behind the other chosen one, so deposits 1
  // and 3 are stored as 3 and 1. The focus has to travel with the row, or the second key would
  // move a different one.
  await page.getByRole('slider').first().focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('slider').nth(2)).toBeFocused();
  await button(page, 'ذخیره').press('Enter');
  await expect.poll(choice).toEqual([3, 1]);
});

test('the report follows another deposit, and a save that ends after Back closes nothing else', async ({
  page,
  bank,
}) => {
  const second = bank.steer.books.ledger.accountsOf(sara(bank))[1]?.accountNumber ?? '';
  await button(page, 'انتخاب سپرده برای گزارش').click();
  await page.getByRole('radio', { name: second }).click();
  const held = bank.steer.hold('PUT /widgets/:id');
  await save(page);
  // Going back before the request has reached the bank would not test a save that is still under
  // way.
  await held.arrived;
  await page.goBack();

  await button(page, 'ویرایش چیدمان ویجت‌ها').click();
  await expect(handle(page, 'سپرده‌ها')).toBeVisible();
  // Set up before the release, since the answer could otherwise pass unseen.
  const refreshed = page.waitForResponse(/widgets\/data/);
  held.release();
  await refreshed;
  // This button belongs to the page opened after Back. If the late save had closed that page, the
  // click would find nothing to leave.
  await button(page, 'بازگشت').click();
  await expect(button(page, new RegExp(`واریز.*${second}`))).toBeVisible();
});

test('favourite deposits and cards take a new order', async ({ page, bank }) => {
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  for (const [tab, kind] of [
    [/سپرده‌ها/, 'deposits'],
    [/کارت‌ها/, 'cards'],
  ] as const) {
    // A copy, so that a change to the bank's own array cannot alter the expected order.
    const before = [...favouritesOf(sara(bank))[kind]];
    const edit = button(page, 'گزینه‌های بیشتر').first();
    await page.getByRole('tab', { name: tab }).click();
    await edit.click();
    // With two favourites, index 2 is the first row after them. Home then moves it to the top, so
    // the bank should have the new id followed by the two former ones.
    await page.getByRole('checkbox').nth(before.length).click();
    await page.getByRole('slider').nth(before.length).press('Home');
    await saveAndLeave(page);
    expect(favouritesOf(sara(bank))[kind]).toEqual([expect.any(Number), ...before]);

    // The tab has loaded the new order and passes it to this page.
    await edit.click();
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(before.length + 1);
    await button(page, 'بازگشت').click();
  }
});

test('the picture tile opens the cards to order, and a frequent destination asks which number is meant', async ({
  page,
  bank,
}) => {
  const contacts = contactsOf(sara(bank));
  // Gives the landlord's number to a contact with the mother's name, so that one name stands for
  // more than one number and the app has to ask.
  contacts.push({ ...OUTSIDERS.landlord, id: 900, name: OUTSIDERS.mother.name });
  const widget = {
    type: 'static',
    title: 'کارت تازه',
    backgroundImage: '/none.png',
    staticConfig: { internal_function: 'ISSUE_CARD' },
  };
  const id = homeOf(sara(bank)).widgets.find(({ type }) => type === 'top_account')?.id;
  bank.steer.next('GET /widgets/mine', 200, [
    { id, widget },
    { id, widget: { type: 'top_account' } },
  ]);
  // Nothing is rearranged. Opening and saving only make the app request its widgets again, which
  // brings the prepared list.
  await button(page, 'ویرایش چیدمان ویجت‌ها').click();
  await saveAndLeave(page);

  await page.getByText(widget.title).click();
  await expect(page.getByText('نوع کارت مورد نظر خود را انتخاب کنید.')).toBeVisible();
  await page.keyboard.press('Escape');

  await button(page, OUTSIDERS.mother.name).click();
  const numbers = page
    .getByRole('dialog', { name: `انتقال به ${OUTSIDERS.mother.name}` })
    .getByRole('button', { name: /\d{4}/ });
  await numbers.last().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Allows separators between the digits: 1234 would become 1\D*2\D*3\D*4, which also matches
  // "12-34".
  const digits = [...OUTSIDERS.landlord.number.slice(-8)].join('\\D*');
  await expect(page.getByTestId('transfer-destination')).toContainText(new RegExp(digits));
});
