/** How long a code is valid, as one says it: whole minutes where possible. */
export const validity = (seconds: number) => (seconds >= 60 && seconds % 60 === 0 ? `${seconds / 60} دقیقه` : `${seconds} ثانیه`);
