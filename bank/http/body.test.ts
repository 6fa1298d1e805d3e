/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve } from '../serve';
import { call } from '../testing/phone';
import { LARGEST_BODY } from './body';

it.each([
  [LARGEST_BODY, 200],
  [LARGEST_BODY + 1, 413],
])(
  'a body of %i bytes is answered with %i',
  async (size, status) => {
    const bank = await serve();
    try {
      // JSON.parse ignores the spaces at the end, so the padded body stays valid. Its characters
      // take one byte each, which makes `size` the exact number of bytes on both sides of the
      // limit.
      const body = JSON.stringify({ nationalCode: PEOPLE.sara.nationalCode }).padEnd(size);
      const answer = await call(`${bank.url}/api/auth/sendOtp`, 'POST', body, { 'Content-Type': 'application/json' });
      expect(answer.status).toBe(status);
    } finally {
      await bank.close();
    }
  },
  30_000,
);
