/**
 * The parts of the practice bank that are used here. Its own types need Node's `FormData`, which React Native's type
 * replaces.
 */
export interface Bank {
  url: string;
  steer: { code(phoneNumber: string): Promise<string> };
  close(): Promise<void>;
}

const { serve } = require('../bank/serve') as { serve(webRoot: undefined, options: { host: string }): Promise<Bank> };

export const openBank = () => serve(undefined, { host: '127.0.0.1' });
