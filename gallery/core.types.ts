/** `window.core`: what journeys do with the core's own modules, below all screens. */
export interface Core {
  /** Reads the bank's configuration, as every start of the app does. */
  start(): Promise<void>;
  /** Makes this browser the customer's device and signs in. */
  signIn(customer: { nationalCode: string; otpCode: string; password: string }): Promise<void>;
  /** Signs in on a device that the bank knows. */
  logIn(password: string): Promise<void>;
  /** "done", or why not. */
  call(method: 'get' | 'put' | 'delete', path: string, body?: object): Promise<string>;
  hasKeys(nationalCode: string): Promise<boolean>;
  /** Titles of what the customer was told. */
  readonly told: readonly string[];
}

/** Journeys give the page a customer who reads the code in the newest SMS. */
export type ReadSms = () => Promise<string>;
