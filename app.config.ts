import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const config: ExpoConfig = {
  name: 'تاورو',
  slug: 'tavoro',
  version,
  scheme: 'tavoro',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  web: { output: 'single', bundler: 'metro' },
};

export default config;
