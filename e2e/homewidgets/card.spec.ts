/*
 * Checks the popup that a long press on a card opens: its colours and its favourite button. Faults
 * are prepared at the bank, a refused colour in one test and a delayed record in the other, and
 * the outcome is read from both the card's face and the requests or books of the bank.
 */
import type { Page } from '@playwright/test';
import { PEOPLE } from '../../bank/seed/people';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const face = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(title) }).first();
const colourOf = (page: Page, title: string) =>
  face(page, title).evaluate(
    ({ firstElementChild }) => firstElementChild && getComputedStyle(firstElementChild).backgroundColor,
  );
const popup = (page: Page) => page.getByRole('dialog', { name: 'جزئیات کارت' });

/** Holds a card until its popup opens. With a fixed time, it would be a short press on a slow machine. */
const hold = async (page: Page, title: string) => {
  // A popup that is still closing would satisfy the check for a visible one below, and the mouse
  // would be released too early.
  await expect(popup(page)).toBeHidden();
  await face(page, title).hover();
  await page.mouse.down();
  await expect(popup(page)).toBeVisible();
  await page.mouse.up();
};

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
});

test('a colour stays on a card only if the bank has taken it', async ({ page, bank }) => {
  const recolour = async () => {
    await hold(page, 'کارت اصلی');
    await popup(page).getByRole('radio', { name: 'رنگ 3' }).click();
    await page.keyboard.press('Escape');
  };
  const former = await colourOf(page, 'کارت اصلی');

  bank.steer.next('PATCH /cards/:id', 400, { title: 'خطا', message: 'رنگ ذخیره نشد.' });
  await recolour();
  await expect(page.getByText('رنگ ذخیره نشد.')).toBeVisible();
  // Polled, because the former colour may return only some time after the message appears.
  await expect.poll(() => colourOf(page, 'کارت اصلی')).toBe(former);

  await recolour();
  await expect.poll(() => bank.steer.books.cards[0]?.color).toBe('#6b4fa8');
  // Compared with the former colour and not with the hex value, since browsers report computed
  // colours in another form: #6b4fa8 reads as rgb(107, 79, 168).
  expect(await colourOf(page, 'کارت اصلی')).not.toBe(former);
});

test("one card's late record never reaches the popup of another", async ({ page, bank }) => {
  const held = bank.steer.hold('GET /cards/:id');
  await hold(page, 'کارت سفر');
  await held.arrived;
  await page.keyboard.press('Escape');
  await expect(popup(page)).toBeHidden();

  await hold(page, 'کارت اصلی');
  // The other card's record arrives while this popup is open. The favourite request must still
  // name card 1, and no card may be changed on the way.
  held.release();
  await popup(page).getByRole('button', { name: 'منتخب' }).click();
  await expect(popup(page)).toBeHidden();
  expect(bank.steer.requestsTo('POST /cards/:id/favorite').map(({ path }) => path)).toEqual([
    expect.stringContaining('/cards/1/'),
  ]);
  expect(bank.steer.requestsTo('PATCH /cards/:id')).toEqual([]);
});
