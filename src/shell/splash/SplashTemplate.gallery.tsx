/*
 * Shows the splash layout at the start, when slow, and with each kind of problem. The page fills
 * its parent, so the helper gives it one of a fixed height.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SplashTemplate } from './SplashTemplate';

const page = (props: Omit<ComponentProps<typeof SplashTemplate>, 'onRetry'>) => () => (
  <View style={{ height: 640 }}>
    <SplashTemplate {...props} onRetry={() => undefined} />
  </View>
);

export const states = {
  start: page({}),
  slow: page({ isSlow: true }),
  offline: page({ problem: 'offline' }),
  'no answer': page({ problem: 'noAnswer' }),
  'no configuration': page({ problem: 'noConfiguration' }),
};
