import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { ROUTE_NAMES, type RouteParams } from '@/core/navigation/routeNames';
import { ScreenPlace } from '../navigator/ScreenPlace';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'slider'>>();
export const SliderScreen = lazyScreen(() => import('./Slider'));

/** Rendered in place of all other screens until a new customer has seen the introduction. */
export const SliderStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={ScreenPlace}>
    <Stack.Screen name={ROUTE_NAMES.slider} component={SliderScreen} />
  </Stack.Navigator>
);
