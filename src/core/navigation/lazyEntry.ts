import type { ComponentType } from 'react';
import { lazyScreen, type LoadedScreen } from './lazyScreen';

type PropsOf<Component> =
  Component extends ComponentType<infer Props> ? (unknown extends Props ? object : Props) : never;

/**
 * The screens of a feature, by their names in its `entry.ts`. They are loaded together, when the first of them is
 * opened. So the code that they share stays out of what every customer has to wait for.
 */
export const lazyEntry =
  <Entry extends object>(load: () => Promise<Entry>) =>
  <Name extends keyof Entry>(name: Name) =>
    lazyScreen(async () => ({ default: (await load())[name] as ComponentType<object> })) as LoadedScreen<
      PropsOf<Entry[Name]>
    >;
