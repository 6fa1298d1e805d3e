/** A code that the bank has sent by SMS. */
export interface SentCode {
  /** The national code or foreigner's identity number that the code was sent for, in Latin digits. */
  identifier: string;
  isForeignId: boolean;
  /** As the customer has typed it. Null if the bank already knew it. */
  phoneNumber: string | null;
  /** The number that the code was sent to, as the bank formats it. */
  textPhoneNumber?: string;
}
