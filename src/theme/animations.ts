/** A Lottie animation, as its file holds it. */
export interface AnimationData {
  v: string;
  /** Frames a second, first frame, and the frame after the last. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: unknown[];
  layers: unknown[];
}

export type AnimationLoader = () => Promise<{ default: AnimationData }>;

/** Each animation is a file of its own, loaded by the first screen that shows it. */
export const Animations = {
  congratulations: () => import('@/asset/animations/congratulations.json'),
  debit: () => import('@/asset/animations/debit.json'),
  loadingList: () => import('@/asset/animations/loadingList.json'),
  splashLoading: () => import('@/asset/animations/splashLoading.json'),
  loginAuthentication: () => import('@/asset/animations/loginAuthentication.json'),
  notification: () => import('@/asset/animations/notification.json'),
  onBoarding: () => import('@/asset/animations/onBoarding.json'),
  smile: () => import('@/asset/animations/smile.json'),
  splash: () => import('@/asset/animations/splash.json'),
  transfer: () => import('@/asset/animations/transfer.json'),
  voiceRecording: () => import('@/asset/animations/voiceRecording.json'),
  waitingCard: () => import('@/asset/animations/waitingCard.json'),
  waitingClock: () => import('@/asset/animations/waitingClock.json'),
  wind: () => import('@/asset/animations/wind.json'),
  loadingGif: () => import('@/asset/animations/loadingGif.json'),
  giftCeleb: () => import('@/asset/animations/giftCeleb.json'),
  giftOpening: () => import('@/asset/animations/giftOpening.json'),
} satisfies Record<string, AnimationLoader>;

export type AnimationName = keyof typeof Animations;

const isAnimationName = (name: string): name is AnimationName => Object.hasOwn(Animations, name);

/** The animation of a name that the server sent; none for a name that the table lacks. */
export const findAnimation = (name: string | undefined): AnimationLoader | undefined =>
  name !== undefined && isAnimationName(name) ? Animations[name] : undefined;
