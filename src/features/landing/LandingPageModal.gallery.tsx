import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { CustomText } from '@/components';
import { LandingPageModal } from './LandingPageModal';

const Stack = createNativeStackNavigator();

const Home = () => (
  <View>
    <LandingPageModal />
    <CustomText textMessage="خانه" />
  </View>
);

export const states = {
  'over a screen': () => (
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  ),
};
