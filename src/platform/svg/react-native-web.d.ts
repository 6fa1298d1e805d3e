declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** An element of the page that takes React Native's props and styles. */
  export const unstable_createElement: (element: string, props: object) => ReactElement;
}
