// React Native Web's `Animated` runs the code of pictures, scroll views and lists when it is imported, and the first
// screen imports it. Here each runs at its first use; the lists, which the app doesn't use, are left out. Only
// `require` waits like that: the build moves no default import to its first use.
import AnimatedImplementation from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation';
import View from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView';

export default Object.defineProperties(
  { ...AnimatedImplementation, View },
  {
    Image: {
      get: () => require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedImage').default,
    },
    ScrollView: {
      get: () => require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedScrollView').default,
    },
    Text: { get: () => require('react-native-web/dist/vendor/react-native/Animated/components/AnimatedText').default },
  },
);
