import type { RouteName, RouteParams } from './routeNames';

/**
 * Parameters with which the tests open a screen. A function is called while Sara, a customer of the practice bank, is
 * signed in, so it can ask the bank for an id.
 */
export type Example<Name extends RouteName> = RouteParams[Name] | (() => Promise<RouteParams[Name]>);

/** A feature's `examples.ts`: `phones/` opens each of its screens with each example. The app never reads it. */
export type Examples = { readonly [Name in RouteName]?: readonly Example<Name>[] };
