import { randomInt } from 'node:crypto';
import { Refusal } from '../http/refusal';
import type { Clock } from './clock';
import type { Phones } from './phones';

type Code = { digits: string; until: number; tries: number };

const MAX_TRIES = 5;

/**
 * One-time codes. A new code replaces the last one for the same purpose, and each works once. A code stays valid
 * slightly longer than the countdown in the app, for customers who type until the last second.
 */
export class Codes {
  private readonly open = new Map<string, Code>();

  constructor(
    private readonly clock: Clock,
    private readonly phones: Phones,
  ) {}

  send(
    purpose: string,
    phoneNumber: string,
    { length, ttl, text }: { length: number; ttl: number; text: (code: string) => string },
  ): void {
    const digits = String(randomInt(10 ** (length - 1), 10 ** length));
    this.open.set(purpose, { digits, until: this.clock.now() + (ttl + 30) * 1000, tries: 0 });
    this.phones.send({ phoneNumber, code: digits, text: text(digits) });
  }

  isOpen(purpose: string, given: string | undefined): boolean {
    const code = this.open.get(purpose);
    return code !== undefined && code.digits === given && this.clock.now() <= code.until;
  }

  /** Uses the code up and does the work. If the work is refused, the code stays valid for another try. */
  async use<Result>(purpose: string, given: string | undefined, work: () => Result): Promise<Awaited<Result>> {
    const code = this.open.get(purpose);
    if (!code || !this.isOpen(purpose, given)) {
      // With unlimited tries, a code of four digits would soon be guessed.
      if (code && ++code.tries >= MAX_TRIES) this.open.delete(purpose);
      throw new Refusal(400, 'INVALID_OTP', 'کد پیامک نادرست است', 'کد را دوباره وارد کنید یا کد تازه‌ای بگیرید.');
    }
    this.open.delete(purpose);
    try {
      return await work();
    } catch (error) {
      if (!this.open.has(purpose)) this.open.set(purpose, code);
      throw error;
    }
  }
}
