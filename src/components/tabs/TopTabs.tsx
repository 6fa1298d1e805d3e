import { createBottomTabNavigator, type BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { TabActions, type ParamListBase } from '@react-navigation/native';
import { type ComponentProps, type ComponentType } from 'react';
import { MyTabBar } from './MyTabBar';
import { sceneStyle } from './sceneStyle';
import { SwipeArea } from './SwipeArea';

const Tabs = createBottomTabNavigator();

const swipe = (navigation: BottomTabNavigationProp<ParamListBase>) => (step: 1 | -1) => {
  const { routes, index } = navigation.getState();
  const next = routes[index + step];
  if (next) navigation.dispatch(TabActions.jumpTo(next.name));
};

/** The props that the page of a tab can use. */
export interface TopTabProps {
  navigation: Pick<BottomTabNavigationProp<ParamListBase>, 'setParams' | 'addListener'>;
}

interface Props extends Pick<ComponentProps<typeof MyTabBar>, 'hasBack' | 'activeTab'> {
  /** In order from the right edge. The first one is selected at first. */
  tabs: readonly { name: string; label: string; screen: ComponentType<TopTabProps> }[];
}

/** Screens under one tab bar. Each is mounted when it is first opened, and stays mounted. */
export const TopTabs = ({ tabs, ...bar }: Props) => (
  <Tabs.Navigator
    backBehavior="none"
    screenOptions={(page) => ({ headerShown: false, tabBarPosition: 'top', sceneStyle: sceneStyle(page) })}
    screenLayout={({ navigation, children }) => <SwipeArea onSwipe={swipe(navigation)}>{children}</SwipeArea>}
    tabBar={(tabBar) => <MyTabBar {...tabBar} {...bar} />}
  >
    {tabs.map(({ name, label, screen: Page }) => (
      <Tabs.Screen key={name} name={name} options={{ title: label }}>
        {({ navigation }) => <Page navigation={navigation} />}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);
