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
  loadingList: () => import('@/asset/animations/loadingList.json'),
  splashLoading: () => import('@/asset/animations/splashLoading.json'),
  notification: () => import('@/asset/animations/notification.json'),
  smile: () => import('@/asset/animations/smile.json'),
  transfer: () => import('@/asset/animations/transfer.json'),
} satisfies Record<string, AnimationLoader>;

export type AnimationName = keyof typeof Animations;

const isAnimationName = (name: string): name is AnimationName => Object.hasOwn(Animations, name);

/** The animation of a name that the server sent; none for a name that the table lacks. */
export const findAnimation = (name: string | undefined): AnimationLoader | undefined =>
  name !== undefined && isAnimationName(name) ? Animations[name] : undefined;
