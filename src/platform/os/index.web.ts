export type Os = 'android' | 'ios';

/** The bank's configuration knows only these two systems. A browser counts as an Android phone. */
export const os: Os = 'android';
