import type { NavigationState, ParamListBase } from '@react-navigation/native';

const UNSEEN: object = { visibility: 'hidden' };

interface Page {
  navigation: { getState(): Pick<NavigationState<ParamListBase>, 'routes' | 'index'> };
  route: { key: string };
}

/** A browser lets the keyboard into covered pages, and goes on drawing them. Phones take them off the screen. */
export const sceneStyle = ({ navigation, route }: Page) => {
  const { routes, index } = navigation.getState();
  return routes[index]?.key === route.key ? undefined : UNSEEN;
};
