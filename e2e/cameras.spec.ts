/*
 * Checks the camera screens, the signature pad and the picture that can be enlarged, each on its
 * own page of the gallery. Barcodes are drawn as rectangles and shown through a replaced camera,
 * while other tests wrap the browser's camera to count open tracks or refuse access. Such
 * replacements are init scripts and must be added before `goto`. Results are judged by their
 * pixels, sizes and positions, and touches with several fingers go through Chromium's debugging
 * protocol.
 */
import type { Page } from '@playwright/test';
import { QRCodeWriter, BarcodeFormat } from '@zxing/library';
import { bars, interleaved, showToCamera, widthsOf } from './barcodes';
import { film } from './film';
import { expect, galleryTest as test } from './test';

declare global {
  interface Window {
    opened: MediaStream[];
  }
}

/** Records every camera stream that the page opens, to check that it is closed. */
const watchCameras = (page: Page) =>
  page.addInitScript(() => {
    window.opened = [];
    // Bound to its object, since the browser's method throws when called without it.
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      window.opened.push(stream);
      return stream;
    };
  });

/**
 * A track that has been stopped turns to 'ended', so zero means that the camera has been let go.
 */
const openTracks = (page: Page) =>
  page.evaluate(
    () => window.opened.flatMap((stream) => stream.getTracks()).filter((track) => track.readyState === 'live').length,
  );

/**
 * The index is the digit. The seven marks stand for bars and gaps in turn, 1 for a wide one and 0
 * for a narrow one.
 */
const CODABAR = [
  '0000011',
  '0000110',
  '0001001',
  '1100000',
  '0010010',
  '1000010',
  '0100001',
  '0100100',
  '0110000',
  '1001000',
];
/**
 * Puts the same sign at both ends and a narrow gap after each sign. Seven marks and the gap make
 * eight widths, an even number, so each sign begins with a bar, as `bars` expects of even places.
 */
const codabar = (digits: string) =>
  ['0011010', ...[...digits].map((digit) => CODABAR[Number(digit)] ?? ''), '0011010'].flatMap((sign) => [
    ...widthsOf(sign),
    1,
  ]);

// The 26 digits hold two numbers of 13, and the second is shown without its leading zeros. The 13
// digits of the Codabar hold the first alone, so the second reads 0. The widths times the module
// must fit the 1280 pixels of the picture: 243 × 4 = 972 from x = 100 ends at 1072.
for (const [kind, widths, module, read] of [
  ['interleaved', interleaved('12345678901230000045678901'), 4, '1234567890123 / 45678901'],
  ['Codabar', codabar('1234567890123'), 5, '1234567890123 / 0'],
] as const) {
  test(`a bill's ${kind} barcode before the camera gives its numbers`, async ({ page }) => {
    await showToCamera(page, bars(widths, module));
    await page.goto('/#Camera/bill');
    await expect(page.getByText(read, { exact: true })).toBeVisible();
  });
}

test('a QR code held before the camera is told of once', async ({ page }) => {
  const code = new QRCodeWriter().encode('tavoro-162', BarcodeFormat.QR_CODE, 40, 40, new Map());
  // Lists the dark dots of the 40 × 40 code row by row: i = 85 is x = 5, y = 2, and is drawn at
  // 460, 144. With 12 pixels a dot the code is 480 wide and stands in the middle of the picture.
  const dots = Array.from({ length: 1600 }, (_, i) => [i % 40, Math.floor(i / 40)] as const).filter(([x, y]) =>
    code.get(x, y),
  );
  await showToCamera(
    page,
    dots.map(([x, y]) => [400 + x * 12, 120 + y * 12, 12, 12]),
  );
  await page.goto('/#Camera/code');
  await expect(page.getByText('tavoro-162')).toBeVisible();
  // The code stays before the camera during this time, so a second report would lengthen the list,
  // and the exact text below would no longer match.
  await page.waitForTimeout(500);
  await expect(page.getByText('بارکدها: tavoro-162', { exact: true })).toBeVisible();
});

test('a document photo has the size that the bank reads, and the camera is released afterwards', async ({ page }) => {
  await watchCameras(page);
  await page.goto('/#Camera/document');
  await page.getByRole('button', { name: 'گرفتن عکس' }).click();
  const photo = page.getByRole('img', { name: 'nationalCodeImage_Android.jpeg' });
  await expect(photo).toBeVisible();
  const size = await photo.evaluate(async (box) => {
    const picture = new Image();
    // The element with the role can be the image itself or a box around it, so both are handled.
    // `decode` makes sure that the size is known.
    picture.src = (box.matches('img') ? box : box.querySelector('img'))!.getAttribute('src')!;
    await picture.decode();
    return [picture.naturalWidth, picture.naturalHeight];
  });
  expect(size).toEqual([1080, 1000]);
  await expect.poll(() => openTracks(page)).toBe(0);
});

test("a wide camera's photo holds all that the golden frame shows", async ({ page }) => {
  await page.setViewportSize({ width: 430, height: 640 });
  // A bar at every 20th of the camera's 1280 × 720 pixels: their number tells how much of them the photo holds.
  await showToCamera(
    page,
    Array.from({ length: 64 }, (_, i) => [i * 20, 0, 10, 720]),
  );
  await page.goto('/#Camera/document');
  const preview = page.locator('div:has(> video)');
  // The golden frame is a div inside the element that follows the preview.
  const frame = (await preview.locator('+ div > div').boundingBox())!;
  const { width, height } = (await preview.boundingBox())!;
  await page.getByRole('button', { name: 'گرفتن عکس' }).click();
  const inPhoto = await page.locator('img[src^=blob]').evaluate(async (photo: HTMLImageElement) => {
    await photo.decode();
    // The canvas keeps its default height of 150, which is enough for the single row read at y =
    // 50.
    const pen = Object.assign(document.createElement('canvas'), { width: 1080 }).getContext('2d')!;
    pen.drawImage(photo, 0, 0);
    const isDark = Array.from({ length: 1080 }, (_, x) => pen.getImageData(x, 50, 1, 1).data[0]! < 128);
    // Counts the places where dark follows light, which is one for each bar. A bar cut by the left
    // edge counts too, because there is nothing before it.
    return isDark.filter((dark, x) => dark && !isDark[x - 1]).length;
  });
  // Both sides are in camera pixels. The video covers the preview, so its scale is the larger
  // ratio. With a preview of 430 × 640 the scale is 640 / 720 = 0.889, and a frame 400 wide shows
  // 450 camera pixels. The photo must then hold at least 23 bars, since 22 × 20 is just 440.
  expect(inPhoto * 20).toBeGreaterThan(frame.width / Math.max(width / 1280, height / 720));
});

test('an identity video can be stopped after ten seconds and played; the hidden app films nobody', async ({ page }) => {
  await watchCameras(page);
  // Installed before the page loads, so that the time of the recording can be moved on by the
  // test.
  await page.clock.install();
  await page.goto('/#Camera/video');
  await film(page);

  await expect(page.getByText(/^UserVideo\.(mp4|webm)$/)).toBeVisible();
  // The width is 0 until the browser has read the video, so a value above it shows that the file
  // can be played.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.videoWidth))
    .toBeGreaterThan(0);
  await page.getByRole('button', { name: 'پخش ویدئو' }).click();
  await expect(page.getByRole('button', { name: 'پخش ویدئو' })).toBeHidden();
  // The button comes back by itself when the playing is over.
  await expect(page.getByRole('button', { name: 'پخش ویدئو' })).toBeVisible();

  await page.getByRole('button', { name: 'دوباره' }).click();
  await page.clock.runFor(1000);
  await page.getByRole('button', { name: 'شروع ضبط' }).click();
  await page.evaluate(() => {
    // Hides the page for the app alone: an own property covers the real state, and the event has
    // to be sent by hand because setting the value does not cause it.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect(page.getByText('ضبط ویدئو کامل نشد. لطفا دوباره ضبط کنید.')).toBeVisible();
  // Checked without polling: the camera must already be closed when the message is shown.
  expect(await openTracks(page)).toBe(0);
});

test('a customer who refused the camera is told how to allow it, and goes on as soon as it is allowed', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    let state = 'denied';
    navigator.permissions.query = async () => ({ state }) as PermissionStatus;
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      if (state === 'denied') throw new DOMException('', 'NotAllowedError');
      return open(wanted);
    };
    // The state lives inside the init script, where later calls of `evaluate` cannot reach it. An
    // event of the test's own changes it.
    addEventListener('allow', () => (state = 'granted'));
  });
  await page.goto('/#Camera/document');
  await page.getByRole('button', { name: 'درخواست دسترسی' }).click();
  await expect(page.getByText('دسترسی در مرورگر')).toBeVisible();
  await page.keyboard.press('Escape');
  // No button is pressed after this; the screen has to notice the permission itself.
  await page.evaluate(() => dispatchEvent(new Event('allow')));
  await expect(page.getByRole('button', { name: 'گرفتن عکس' })).toBeVisible();
});

test('a signature is delivered as drawn, and an emptied pad is empty', async ({ page }) => {
  await page.goto('/#SignaturePad');
  const pad = (await page.getByLabel('محل امضا').boundingBox())!;
  await page.mouse.move(pad.x + 40, pad.y + 40);
  await page.mouse.down();
  await page.mouse.move(pad.x + 140, pad.y + 40, { steps: 5 });
  await page.mouse.up();
  await page.getByRole('button', { name: 'تایید' }).click();

  const picture = page.getByRole('img', { name: 'امضا', exact: true });
  await expect(picture).toBeVisible();
  const ink = await picture.evaluate(async (box) => {
    const drawing = new Image();
    drawing.src = (box.matches('img') ? box : box.querySelector('img'))!.getAttribute('src')!;
    await drawing.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: drawing.width, height: drawing.height });
    const pen = canvas.getContext('2d')!;
    pen.drawImage(drawing, 0, 0);
    // The picture has two pixels for each unit of the pad, so the middle of the line at 90, 40 is
    // read at 180, 80.
    const lightAt = (x: number, y: number) => pen.getImageData(x * 2, y * 2, 1, 1).data[0]!;
    return { on: lightAt(90, 40), beside: lightAt(90, 80), type: drawing.src.slice(0, 22) };
  });
  // The red channel is nearly black on the line and white beside it. A transparent background
  // would give 0 there and fail.
  expect(ink).toEqual({ on: 5, beside: 255, type: 'data:image/png;base64,' });

  await page.getByRole('button', { name: 'پاک کردن امضا' }).click();
  await expect(page.getByLabel('محل امضا').locator('path')).toHaveCount(0);
  await page.getByRole('button', { name: 'تایید' }).click();
  await expect(page.getByText('امضایی کشیده نشده است.')).toBeVisible();
});

test('a hand that rests on the pad is not joined to the signature', async ({ page, context }) => {
  await page.goto('/#SignaturePad');
  const pad = (await page.getByLabel('محل امضا').boundingBox())!;
  // Playwright's own touchscreen can just tap, so fingers that stay down are sent through the
  // protocol.
  const fingers = await context.newCDPSession(page);
  const hand = { x: pad.x + 250, y: pad.y + 200, id: 1 };
  // Each event lists the fingers that are down, so the resting hand is sent along each time. The
  // ids keep the two apart.
  const touch = (type: 'touchStart' | 'touchMove', x: number) =>
    fingers.send('Input.dispatchTouchEvent', { type, touchPoints: [hand, { x: pad.x + x, y: pad.y + 40, id: 2 }] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [hand] });
  await touch('touchStart', 40);
  for (const x of [80, 120]) await touch('touchMove', x);
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });

  const lines = page.getByLabel('محل امضا').locator('path');
  // Two paths, one for each finger: the hand leaves a dot where it rests, and the signature runs
  // from 40 to 120 without a line to that dot.
  await expect(lines).toHaveCount(2);
  await expect(lines.first()).toHaveAttribute('d', 'M250.0 200.0h0.01');
  await expect(lines.last()).toHaveAttribute('d', /^M40\.0 40\.0.*L120\.0 40\.0$/);
});

test('two fingers enlarge a picture about the place between them, and a tap after that leaves it so', async ({
  page,
  context,
}) => {
  await page.goto('/#PinchableBox');
  const picture = page.getByRole('img', { name: 'کارت ملی' }).locator('img');
  const whole = (await picture.boundingBox())!;
  // A place a quarter of the way across, since enlarging about the picture's own middle would pass
  // unnoticed if the fingers were there.
  const [x, y] = [whole.x + whole.width / 4, whole.y + whole.height / 2];
  const hand = await context.newCDPSession(page);
  // Sets two fingers at equal distances from the chosen place. Without `apart` the list is empty,
  // which lifts both.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', apart?: number) =>
    hand.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: apart
        ? [
            { x: x - apart / 2, y, id: 1 },
            { x: x + apart / 2, y, id: 2 },
          ]
        : [],
    });
  await touch('touchStart', 40);
  // Chromium can miss one finger's last move when the hand is lifted at once. So the last one is tiny.
  for (const apart of [60, 79, 80]) await touch('touchMove', apart);
  await touch('touchEnd');
  await page.touchscreen.tap(x, y);

  const large = (await picture.boundingBox())!;
  // The fingers went from 40 to 80 apart, so the picture must be twice as wide, and still is after
  // the tap.
  expect(large.width / whole.width).toBeCloseTo(2, 1);
  // The quarter point must still lie under the place between the fingers.
  expect(large.x + large.width / 4).toBeCloseTo(x, 0);
});

test('a picture is enlarged by a double click or the keyboard and moved by dragging', async ({ page }) => {
  await page.goto('/#PinchableBox');
  const picture = page.getByRole('img', { name: 'کارت ملی' }).locator('img');
  const whole = (await picture.boundingBox())!;
  const middle = { x: whole.x + whole.width / 2, y: whole.y + whole.height / 2 };
  await page.mouse.dblclick(middle.x, middle.y);
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeCloseTo(whole.width * 2.5, 0);

  // Measured after the enlarging has ended, so that the difference below comes from the drag
  // alone.
  const before = (await picture.boundingBox())!;
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x + 50, middle.y + 20, { steps: 5 });
  await page.mouse.up();
  const after = (await picture.boundingBox())!;
  // The picture follows the pointer one to one, although it is enlarged 2.5 times.
  expect([after.x - before.x, after.y - before.y].map(Math.round)).toEqual([50, 20]);

  await page.getByRole('img', { name: 'کارت ملی' }).press('0');
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeCloseTo(whole.width, 0);
});
