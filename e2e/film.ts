import type { Page } from '@playwright/test';
import { expect } from './test';

/** Records a video of sufficient length. The journey must have installed Playwright's clock for the page. */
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

  // The browser needs seconds until it has a picture to record, and longer on a busy machine. So the app's clock is
  // stopped until then, and afterwards skips the ten seconds that a video must last.
  const now = await page.evaluate(() => Date.now());
  await page.clock.setFixedTime(now);
  await begin.click();
  await recorder.evaluate(({ started }) => started);
  await expect(stop).toBeDisabled();
  await page.clock.setFixedTime(now + 10_500);
  await stop.click();
  await page.clock.setSystemTime(now + 10_500);
};
