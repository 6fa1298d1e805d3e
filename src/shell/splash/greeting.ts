/** How long a new customer sees the splash screen with the bank's logo. */
export const GREETING_MS = 1700;
