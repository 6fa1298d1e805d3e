import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';

declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    ChangeNumber: undefined;
    /** The title and the explanation to show, chosen by the screen that opens this one. */
    feedback: { title?: string; body?: string } | undefined;
    /** With `uniqueId`, that message opens at once. */
    notifications: { uniqueId?: string } | undefined;
    profile: undefined;
    referralCode: undefined;
    settings: undefined;
  }
}

const screen = lazyEntry(() => import('./entry'));

export const screens = {
  [ROUTE_NAMES.changeNumber]: screen('ChangeNumberComponent'),
  [ROUTE_NAMES.feedback]: screen('FeedBack'),
  [ROUTE_NAMES.notifications]: screen('Notifications'),
  [ROUTE_NAMES.profile]: screen('Profile'),
  [ROUTE_NAMES.referralCode]: screen('ReferralCode'),
  [ROUTE_NAMES.settings]: screen('Settings'),
} satisfies BuiltScreens;
