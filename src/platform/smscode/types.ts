export interface SmsCode {
  /**
   * Waits for the next SMS and gives its text, if the customer lets the app read it. Only Android asks; iPhones and
   * browsers offer the code above the keyboard of a field marked for one-time codes.
   */
  listen(listener: (sms: string) => void): () => void;
}
