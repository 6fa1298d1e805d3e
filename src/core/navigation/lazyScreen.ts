import { loadedWhenOpened } from './loadedWhenOpened';

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = loadedWhenOpened;
