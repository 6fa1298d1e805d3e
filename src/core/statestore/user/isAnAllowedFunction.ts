import { mayBeDone, type PermissionKeys, type Permissions } from '../../util/permissions';
import { store } from '../store';

/** May the customer do this now? For code that decides outside of drawing; `IsAllowed` draws. */
export const isAnAllowedFunction = (keys?: PermissionKeys, permissions?: Permissions, some?: boolean) =>
  mayBeDone(keys, permissions ?? store.getState().user.permissions, some);
