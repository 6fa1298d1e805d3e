import { perCustomer } from './customers';

/** The signatures that a customer has given, at a branch or in the app. */
export const signaturesOf = perCustomer<{ signSerial: number; signatureBase64png: string }[]>(() => []);
