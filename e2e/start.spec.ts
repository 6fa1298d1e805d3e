import { expect, test } from './test';

test('the app starts, asks the bank for its configuration and says that it came', async ({ page, bank }) => {
  const answer = bank.steer.hold('GET /config');
  await page.goto('/');
  await answer.arrived;
  await expect(page.getByText('در حال ارتباط با بانک …')).toBeVisible();

  answer.release();
  await expect(page.getByText('ارتباط با بانک برقرار است.')).toBeVisible();
  await expect(page.getByText('2 دقیقه')).toBeVisible();
});

test('a customer without a connection is told so and can try again', async ({ page, bank }) => {
  bank.steer.cutOff('GET /config');
  await page.goto('/');
  await expect(page.getByText('ارتباط با بانک برقرار نشد.')).toBeVisible();

  await page.getByRole('button', { name: 'تلاش مجدد' }).click();
  await expect(page.getByText('ارتباط با بانک برقرار است.')).toBeVisible();
  expect(bank.steer.requestsTo('GET /config')).toHaveLength(2);
});

test('a configuration that lacks what the app needs is no success', async ({ page, bank }) => {
  bank.steer.configure({ needSignUrls: undefined });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'تلاش مجدد' })).toBeVisible();
});

for (const width of [360, 390, 1280]) {
  test(`the page runs from right to left in a phone's width, in the app's fonts, at ${width} pixels`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 });
    await page.goto('/');
    const text = page.getByText('ارتباط با بانک برقرار است.');
    await expect(text).toBeVisible();

    const column = Math.min(width, 430);
    const box = await text.boundingBox();
    const start = (width + column) / 2 - 48; // the page's and the card's padding
    expect(box && Math.round(box.x + box.width)).toBe(start);
    expect(await text.evaluate((node) => getComputedStyle(node).fontFamily)).toContain('Vazir-Medium-FD');
    const drawn = await page.evaluate(() => document.fonts.ready.then((all) => [...all].filter((face) => face.status === 'loaded').map((face) => face.family)));
    expect(drawn).toContain('Vazir-Medium-FD');
  });
}
