import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { keepBeforePassword } from '@/core/navigation/navigation';
import type { RouteParams } from '@/core/navigation/routeNames';
import { HeldPage } from './HeldPage';
import { optionsOf } from './options';
import { screenNames, screens, type ScreenName } from './routes';
import { ScreenPlace } from './ScreenPlace';

const Stack = createNativeStackNavigator<RouteParams>();

const screenOf = <Name extends ScreenName>(name: Name) => (
  <Stack.Screen key={name} name={name} component={screens[name]} options={optionsOf(name)} />
);

export const RootStack = () => (
  <Stack.Navigator
    initialRouteName="Splash"
    layout={({ state, children }) => (
      <HeldPage state={state} screens={screens}>
        {children}
      </HeldPage>
    )}
    screenLayout={ScreenPlace}
    UNSTABLE_router={keepBeforePassword}
  >
    {screenNames.map(screenOf)}
  </Stack.Navigator>
);
