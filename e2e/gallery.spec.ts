import { expect, galleryTest as test } from './test';

test('every page of the gallery draws its states without an error', async ({ page }) => {
  await page.goto('/');
  const names = await page.getByRole('link').allInnerTexts();
  expect(names).toContain('Button');
  for (const name of names) {
    await page.goto(`/#${name}`);
    await expect(page.getByTestId(/./).first(), name).toBeVisible();
  }
});
