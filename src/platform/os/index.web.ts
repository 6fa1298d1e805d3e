export type Os = 'android' | 'ios';

/** To the bank a browser is an Android phone: its configuration knows only the two kinds. */
export const os: Os = 'android';
