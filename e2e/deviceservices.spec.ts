import type { Page } from '@playwright/test';
import sharp, { type Sharp } from 'sharp';
import { expect, galleryTest as test } from './test';

const RED = [255, 0, 0];
const BLUE = [0, 0, 255];

/** A picture of 1200 × 600, red on the left and blue on the right. */
const twoColours = async () => ({
  name: 'scan.png',
  mimeType: 'image/png',
  buffer: await sharp({ create: { width: 600, height: 600, channels: 3, background: 'red' } })
    .extend({ right: 600, background: 'blue' })
    .png()
    .toBuffer(),
});

const choose = async (page: Page, files: Awaited<ReturnType<typeof twoColours>>[]) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'افزودن عکس' }).click();
  await (await chooser).setFiles(files);
};

const shownPng = async (page: Page) => {
  const uri = await page.locator('img[src^="data:image/png"]').last().getAttribute('src');
  return sharp(Buffer.from(uri?.split(',')[1] ?? '', 'base64'));
};

const meanColour = async (picture: Sharp) =>
  (await picture.stats()).channels.slice(0, 3).map(({ mean }) => Math.round(mean / 255) * 255);

test('a picture is cropped to the frame that the customer drags, or moves with the keyboard', async ({ page }) => {
  await page.goto('/#PicturePicker/signature');
  const frame = page.getByRole('application');
  const cropToLeft = async () => {
    await choose(page, [await twoColours()]);
    await expect(frame).toBeVisible();
    const { x, y, width, height } = (await frame.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
    await page.mouse.move(x + width, y + height);
    await page.mouse.down();
    await page.mouse.move(x + width / 4, y + height);
    await page.mouse.up();
  };

  await cropToLeft();
  await page.getByRole('button', { name: 'انتخاب' }).click();
  const left = await shownPng(page);
  const { format, width, height } = await left.metadata();
  expect({ format, height }).toEqual({ format: 'png', height: 500 });
  expect(width).toBeCloseTo(250, -1);
  expect(await meanColour(left)).toEqual(RED);

  await cropToLeft();
  for (let press = 0; press < 30; press++) await frame.press('ArrowRight');
  await page.getByRole('button', { name: 'انتخاب' }).click();
  await expect.poll(async () => meanColour(await shownPng(page))).toEqual(BLUE);
});

test('a file that is no picture is refused with words, and the picker opens again', async ({ page }) => {
  await page.goto('/#PicturePicker/signature');
  await choose(page, [{ ...(await twoColours()), buffer: Buffer.from('no picture') }]);
  await expect(page.getByText('عکس خوانده نشد')).toBeVisible();
  await choose(page, [await twoColours()]);
  await expect(page.getByRole('dialog', { name: 'ویرایش عکس' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the camera gives a square photo, and is released after it and after a cancel', async ({ page }) => {
  await page.goto('/#PicturePicker/portrait');
  const shutter = page.getByRole('button', { name: 'گرفتن عکس' });
  for (const button of [page.getByRole('button', { name: 'لغو' }), shutter]) {
    await page.getByRole('button', { name: 'افزودن عکس' }).click();
    await expect(shutter).toBeEnabled();
    const stream = await page.locator('video').evaluateHandle((video: HTMLVideoElement) => video.srcObject);
    await button.click();
    await expect.poll(() => stream.evaluate((open) => (open as MediaStream).active)).toBe(false);
  }
  await page.getByRole('button', { name: 'انتخاب' }).click();
  const photo = page.locator('img[src^="blob:"]');
  await expect(photo).toHaveJSProperty('naturalWidth', 500);
  await expect(photo).toHaveJSProperty('naturalHeight', 500);
});

test.describe(() => {
  test.use({ deviceScaleFactor: 2 });

  test('a captured view looks as it does on the screen: fonts, pictures and icons', async ({ page }) => {
    await page.goto('/#ViewCapture/receipt');
    await expect(page.locator('img')).toHaveJSProperty('complete', true);
    await page.getByRole('button', { name: 'ارسال تصویر' }).click();
    const grey = (picture: Sharp) => picture.removeAlpha().greyscale().blur(2).raw().toBuffer();
    const captured = await grey(await shownPng(page));
    const seen = await grey(sharp(await page.screenshot({ clip: { x: 0, y: 0, width: 360, height: 260 } })));
    expect(captured.length).toBe(seen.length);
    expect(captured.filter((value, at) => Math.abs(value - (seen[at] ?? 0)) > 48).length).toBeLessThan(50);
  });
});

test('a contact with several numbers lets the customer choose one; a cancel keeps it', async ({ page }) => {
  await page.addInitScript(`
    const picks = [[{ name: ['سارا'], tel: ['0912-345 6789', '+98 935 111 2233'] }], []];
    Object.defineProperty(navigator, 'contacts', { value: { select: async () => picks.shift() } });`);
  await page.goto('/#ContactsNumber');
  await page.getByTestId('contacts').click();
  await page.getByRole('button', { name: '09123456789' }).click();
  await expect(page.getByText('سارا')).toBeHidden();
  await page.getByTestId('contacts').click();
  await expect(page.getByText('09123456789')).toBeVisible();
});

test('pages too short to scroll are followed by the next, until the list is filled', async ({ page }) => {
  await page.goto('/#List/short pages');
  await expect(page.getByText('شماره 5', { exact: true })).toBeAttached();
  await expect(page.getByText('شماره 29', { exact: true })).toHaveCount(0);
});
