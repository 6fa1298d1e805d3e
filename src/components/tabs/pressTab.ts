import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';

type Route = BottomTabBarProps['state']['routes'][number];

/** Opens a tab, unless it is already open or its page has prevented it. */
export const pressTab = (
  navigation: BottomTabBarProps['navigation'],
  state: BottomTabBarProps['state'],
  route: Route,
) => {
  const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
  const isOpen = state.routes[state.index]?.key === route.key;
  if (!isOpen && !defaultPrevented)
    navigation.dispatch({ ...CommonActions.navigate(route.name, undefined, { merge: true }), target: state.key });
};
