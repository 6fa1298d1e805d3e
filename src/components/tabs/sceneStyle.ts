import type { NavigationState, ParamListBase } from '@react-navigation/native';

const UNSEEN: object = { visibility: 'hidden' };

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
