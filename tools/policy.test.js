/** @jest-environment node */
const { policyFor } = require('./policy');

test('a page whose bank lies elsewhere reaches the bank, its pictures and the crash reports, and nothing else', () => {
  // The empty page adds no script hashes, but those of the framed HTML are still read from disk.
  const policy = policyFor('', {
    BASE_URL: 'https://bank.example/api',
    TAVORO_URL: 'https://pictures.example/tavoro',
    TAVORO_SENTRY_DSN: 'https://key@reports.example/7',
  });
  // Each listed rule must match in full, including its order. Addresses shrink to their origins:
  // the paths and the key before the @ disappear.
  expect(policy.split('; ')).toEqual(
    expect.arrayContaining([
      "font-src 'self'",
      "img-src 'self' https://bank.example https://pictures.example data: blob:",
      "connect-src 'self' https://bank.example https://pictures.example https://reports.example blob:",
    ]),
  );
});
