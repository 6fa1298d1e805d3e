import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { CustomText } from '@/components';
import { LandingPageModal } from './LandingPageModal';
import { NO_LINKS } from '@/core/navigation/noLinks';

const Stack = createNativeStackNavigator();

const Home = () => (
  <View>
    <LandingPageModal />
    <CustomText textMessage="خانه" />
  </View>
);

export const states = {
  'over a screen': () => (
    <NavigationContainer linking={NO_LINKS}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  ),
};
