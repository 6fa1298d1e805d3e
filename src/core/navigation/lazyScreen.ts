import { loadedWhenOpened } from './loadedWhenOpened';

export const loadShared = () => Promise.resolve();

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = loadedWhenOpened;
