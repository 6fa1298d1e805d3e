/** `window.core`: lets journeys call the modules of `src/core` directly, without any screen. */
export interface Core {
  /** Reads the bank's configuration, as every start of the app does. */
  start(): Promise<void>;
  /** Makes this browser the customer's device and signs in. */
  signIn(customer: { nationalCode: string; otpCode: string; password: string }): Promise<void>;
  /** Signs in on a device that the bank knows. */
  logIn(password: string): Promise<void>;
  /** Sends a request. Resolves with "done", or with the error as text. */
  call(method: 'get' | 'put' | 'delete', path: string, body?: object): Promise<string>;
  hasKeys(nationalCode: string): Promise<boolean>;
  /** The titles of the toasts that were shown. */
  readonly told: readonly string[];
}

/** A function that journeys add to the page. It reads the code from the newest SMS. */
export type ReadSms = () => Promise<string>;
