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

/** What a page under the tabs may do with its own tab. */
export interface TopTabProps {
  navigation: Pick<BottomTabNavigationProp<ParamListBase>, 'setParams' | 'addListener'>;
}

interface Props extends Pick<ComponentProps<typeof MyTabBar>, 'hasBack' | 'activeTab'> {
  /** From the right edge. The first is open at first. */
  tabs: readonly { name: string; label: string; screen: ComponentType<TopTabProps> }[];
}

/** Pages side by side under one bar. Each is made when it is first opened, and stays. */
export const TopTabs = ({ tabs, hasBack, activeTab }: Props) => (
  <Tabs.Navigator
    backBehavior="none"
    screenOptions={(page) => ({ headerShown: false, tabBarPosition: 'top', sceneStyle: sceneStyle(page) })}
    screenLayout={({ navigation, children }) => <SwipeArea onSwipe={swipe(navigation)}>{children}</SwipeArea>}
    tabBar={({ state, descriptors, navigation }) => (
      <MyTabBar
        state={state}
        descriptors={descriptors}
        navigation={navigation}
        hasBack={hasBack}
        activeTab={activeTab}
      />
    )}
  >
    {tabs.map(({ name, label, screen: Page }) => (
      <Tabs.Screen key={name} name={name} options={{ title: label }}>
        {({ navigation }) => <Page navigation={navigation} />}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);
