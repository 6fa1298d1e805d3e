const STRONG = '^(?=.*[A-Z])(?=.*[!@#%^$&*])(?=.*[0-9])(?=.*[a-z]).{8,}$';

function compiled(pattern: string) {
  try {
    return new RegExp(pattern);
  } catch {
    return new RegExp(STRONG);
  }
}

/** Whether a new password is strong enough. The bank can send its own pattern; if that is invalid, ours is used. */
export const securePassword = (password: string, pattern?: string | null): boolean =>
  compiled(pattern || STRONG).test(password);
