export { Loading } from './Loading';
export { LoadingInteraction } from './LoadingInteraction';
export { LottieContainer } from './LottieContainer';
export type { AnimationSource, LottiePlayer, LottieProps } from './types';
