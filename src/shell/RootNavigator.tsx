import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense } from 'react';
import { navigationRef } from '@/core/navigation/navigation';
import type { RouteParams } from '@/core/navigation/routeNames';
import { welcomeRoutes } from '@/features/welcome/routes';

const Stack = createNativeStackNavigator<RouteParams>();
const routes = { ...welcomeRoutes };

export const RootNavigator = () => (
  <NavigationContainer ref={navigationRef} direction="rtl" documentTitle={{ formatter: () => 'تاورو' }}>
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={({ children }) => <Suspense>{children}</Suspense>}>
      {Object.entries(routes).map(([name, screen]) => (
        <Stack.Screen key={name} name={name as keyof RouteParams} component={screen} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);
