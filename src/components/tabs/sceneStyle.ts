import type { NavigationState, ParamListBase } from '@react-navigation/native';

// A browser that knows `content-visibility` keeps a hidden page as it was laid out, and shows it again sooner. It is used
// only where the page's own styles use it too (public/index.html), and so not in Safari.
const keepsLayout =
  'CSS' in globalThis && CSS.supports('(content-visibility: hidden) and (overflow-clip-margin: 32px)');
const UNSEEN: object = keepsLayout ? { contentVisibility: 'hidden' } : { visibility: 'hidden' };

interface Page {
  navigation: { getState(): Pick<NavigationState<ParamListBase>, 'routes' | 'index'> };
  route: { key: string };
}

/**
 * Hides the pages of the other tabs. In a browser the keyboard could otherwise reach them, and they would be painted;
 * phones hide them by themselves.
 */
export const sceneStyle = ({ navigation, route }: Page) => {
  const { routes, index } = navigation.getState();
  return routes[index]?.key === route.key ? undefined : UNSEEN;
};
