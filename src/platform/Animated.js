// React Native Web's `Animated` runs the code of pictures, scroll views and lists when it is imported, and the first
// screen imports it. Here each runs at its first use; the lists, which the app doesn't use, are left out.
import AnimatedImplementation from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation';
import Image from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedImage';
import ScrollView from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedScrollView';
import Text from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedText';
import View from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView';

export default Object.defineProperties(
  { ...AnimatedImplementation, View },
  { Image: { get: () => Image }, ScrollView: { get: () => ScrollView }, Text: { get: () => Text } },
);
