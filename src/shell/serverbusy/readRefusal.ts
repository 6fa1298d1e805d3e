/** What the customer is told when the bank is busy. */
export interface Refusal {
  description: string;
  /** Seconds until the bank expects to answer again. 0 if it didn't say, or if that time has passed. */
  remaining: number;
}

const NO_WORDS = 'در حال حاضر امکان پاسخگویی نیست. لطفا دقایقی بعد مجددا تلاش کنید.';

/** `otpTtl` is the moment from which the bank answers again, in seconds since 1970. */
export const readRefusal = (data: Readonly<Record<string, unknown>> | null | undefined, now = Date.now()): Refusal => {
  const { description, otpTtl } = data ?? {};
  const remaining = Number(otpTtl) - Math.round(now / 1000);
  return {
    description: typeof description === 'string' && description ? description : NO_WORDS,
    remaining: remaining > 0 ? remaining : 0,
  };
};
