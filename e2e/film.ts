import type { Page } from '@playwright/test';
import { expect } from './test';

/** Records a video that is long enough. The journey must have installed the page's clock. */
export const film = async (page: Page) => {
  const begin = page.getByRole('button', { name: 'شروع ضبط', exact: true });
  const stop = page.getByRole('button', { name: 'پایان ضبط', exact: true });
  const recorder = await page.evaluateHandle(() => {
    const { start } = MediaRecorder.prototype;
    const started = new Promise<void>((done) => {
      MediaRecorder.prototype.start = function (timeslice) {
        MediaRecorder.prototype.start = start;
        this.addEventListener('start', () => done(), { once: true });
        start.call(this, timeslice);
      };
    });
    return { started };
  });

  // The browser needs seconds before it has a picture to record, on a busy machine many. So the app's time stands still
  // until then, and jumps over the ten seconds that a video must last.
  const now = await page.evaluate(() => Date.now());
  await page.clock.setFixedTime(now);
  await begin.click();
  await recorder.evaluate(({ started }) => started);
  await expect(stop).toBeDisabled();
  await page.clock.setFixedTime(now + 10_500);
  await stop.click();
  await page.clock.setSystemTime(now + 10_500);
};
