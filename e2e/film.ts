import type { Page } from '@playwright/test';
import { expect } from './test';

/** Records a video that is long enough. The journey must have installed the page's clock. */
export const film = async (page: Page) => {
  await page.getByRole('button', { name: 'شروع ضبط', exact: true }).click();
  // The page's clock is the test's; the camera's own goes on by itself.
  const filmed = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  const start = await filmed();
  await expect.poll(filmed).toBeGreaterThan(start + 1);
  await page.clock.fastForward(10_500);
  await page.getByRole('button', { name: 'پایان ضبط', exact: true }).click();
};
