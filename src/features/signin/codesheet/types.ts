/** A code that the bank has sent by SMS. */
export interface SentCode {
  /** Whose: the national code, or a foreigner's identity number, in Latin digits. */
  identifier: string;
  isForeignId: boolean;
  /** As the customer has typed it; null when the bank knew it. */
  phoneNumber: string | null;
  /** Where the code went, as the bank shows it. */
  textPhoneNumber?: string;
}
