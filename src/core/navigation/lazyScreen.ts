import { lazy, type ComponentType } from 'react';

export const loadShared = () => Promise.resolve();

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) => lazy(load);
