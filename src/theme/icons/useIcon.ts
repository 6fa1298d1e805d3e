import { Icons, type Icon, type IconName } from './index';

/** The icon of this name, if the set has one. */
export const useIcon = (name: string | undefined): Icon | undefined => Icons[name as IconName];
