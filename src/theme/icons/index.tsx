import { drawAll, type Icon } from './draw';
import { drawings } from './drawings';
import { firstIcons } from './first';
import type { IconName } from './names';

// The whole set is no part of a browser's first load, which takes `./first` and `./useIcon` instead of this file.
export type { Icon, IconName };
export { Logo } from './first';

const drawn = { ...drawAll(drawings), ...firstIcons };
const icons: Record<IconName, Icon> = { ...drawn, Normal: drawn.Deposit, DrivingBill: drawn.DrivingOffensesBill };

/** Every icon by its exact name. The table inherits nothing, so a name from outside finds an icon or undefined. */
export const Icons: Readonly<Record<IconName, Icon>> = Object.assign(Object.create(null), icons);
