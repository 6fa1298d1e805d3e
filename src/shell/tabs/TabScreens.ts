import { lazyScreen } from '@/core/navigation/lazyScreen';
import { prepareFonts } from '@/platform/fonts';
import { IranSans } from '@/theme/fonts';

export const TabScreens = lazyScreen(() => import('./AllScreenTabNavigator'));

/** Loads Home and its fonts while the customer types: the sign-in then opens it at once. */
export const prepareTabs = () => {
  void TabScreens.prepare();
  prepareFonts([IranSans.medium, IranSans.demiBold, IranSans.regular]);
};
