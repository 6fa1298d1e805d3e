/** What the bank sets for sending gifts, with the texts of each category by its name. */
export interface GiftConfig {
  minimumAmount?: number;
  maximumAmount?: number;
  suggestedAmounts?: number[];
  /** HTML. */
  rule?: string;
  numberGuide?: string;
  /** Address of the manual. */
  userManual?: string;
  giftTexts?: Record<string, string[]>;
}
