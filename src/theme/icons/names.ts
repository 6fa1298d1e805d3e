import type { drawings } from './drawings';

/** Every icon that a screen, a table or the server may name, with the exact case and zero-width joiners. */
export type IconName = keyof typeof drawings | 'Normal' | 'DrivingBill';
