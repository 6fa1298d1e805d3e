import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { View } from 'react-native';
import { NO_LINKS } from '@/core/navigation/noLinks';
import type { RouteParams } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import { links } from '@/platform/links';
import { Colors } from '@/theme/colors';
import StaticPage from './StaticPage';
import WebViewScreen from './WebViewScreen';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'webView'>>();

const page = (params: RouteParams['webView']) => () => (
  <View style={{ flex: 1, minHeight: 240 }}>
    <NavigationContainer direction="rtl" linking={NO_LINKS}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="webView"
          component={WebViewScreen}
          initialParams={{ uri: '/api/contents/page/about', ...params }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

/** Shows the links that come back to the app as toasts. */
const About = () => {
  useEffect(() => links.listen((link) => showToast(link, undefined, 'info')), []);
  return <StaticPage route={{ key: 'text', name: 'staticPage', params: { title: 'about' } }} />;
};

export const states = {
  page: page({ title: 'شرایط حساب' }),
  green: page({ backgroundColor: Colors.secondary }),
  'without a bar': page({ hasHeader: false }),
  text: About,
  'no text': () => <StaticPage route={{ key: 'text', name: 'staticPage', params: { title: 'none' } }} />,
};
