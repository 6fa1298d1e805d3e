import type { ComponentType } from 'react';
import { loadedWhenOpened } from './loadedWhenOpened';

let shared: Promise<void> | undefined;

/**
 * Code that several screens share lies in one file. The build takes it out of the page's start (tools/build-web.mjs);
 * it is loaded after the first frame, or with the first screen that needs it.
 */
export const loadShared = () =>
  (shared ??= new Promise<void>((done, fail) => {
    const link = document.querySelector<HTMLLinkElement>('#shared-code');
    if (!link) return done();
    const script = document.createElement('script');
    script.src = link.href;
    script.onload = () => done();
    script.onerror = () => {
      shared = undefined;
      fail(new Error('The app could not be loaded.'));
    };
    document.head.append(script);
  }));

/** A screen whose code is loaded when it is first opened. */
export const lazyScreen = <Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  loadedWhenOpened<Props>(() => loadShared().then(load));
