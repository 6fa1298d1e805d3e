/*
 * Compares a page's route key with the navigator's current one. The open page gets no extra style,
 * every other page the hiding one.
 */
import type { NavigationState, ParamListBase } from '@react-navigation/native';
import { hiddenPage } from './hiddenPage';

interface Page {
  navigation: { getState(): Pick<NavigationState<ParamListBase>, 'routes' | 'index'> };
  route: { key: string };
}

/** Hides the pages of the other tabs. */
export const sceneStyle = ({ navigation, route }: Page) => {
  const { routes, index } = navigation.getState();
  return routes[index]?.key === route.key ? undefined : hiddenPage;
};
