// React Native Web's `Animated` runs the code of images, scroll views and lists as soon as it is imported, which the
// first screen does. Here each of them runs when it is first used; the lists, which the app doesn't use, are left out.
// This takes `require`, because the build doesn't defer default imports.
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
