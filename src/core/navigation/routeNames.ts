export const ROUTE_NAMES = {
  splash: 'Splash',
} as const;

/** What each screen is opened with. */
export type RouteParams = {
  [ROUTE_NAMES.splash]: undefined;
};

export type RouteName = keyof RouteParams;
