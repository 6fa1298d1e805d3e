/** For which a new customer sees whose app it is. */
export const GREETING_MS = 1700;
