import type { RouteName, RouteParams } from './routeNames';

/** What a screen is opened with. A function runs in Sara's session, so it can ask the practice bank for an id. */
export type Example<Name extends RouteName> = RouteParams[Name] | (() => Promise<RouteParams[Name]>);

/** A feature's `examples.ts`: `phones/` opens each of its screens with each example. The app never reads it. */
export type Examples = { readonly [Name in RouteName]?: readonly Example<Name>[] };
