import { SplashTemplate } from './SplashTemplate';

const retry = () => undefined;

export const states = {
  start: () => <SplashTemplate onRetry={retry} />,
  slow: () => <SplashTemplate isSlow onRetry={retry} />,
  offline: () => <SplashTemplate problem="offline" onRetry={retry} />,
  'no answer': () => <SplashTemplate problem="noAnswer" onRetry={retry} />,
  'no configuration': () => <SplashTemplate problem="noConfiguration" onRetry={retry} />,
};
