import { mayBeDone, type PermissionKeys, type Permissions } from '../../util/permissions';
import { store } from '../store';

/** Whether the customer may do this now. For event handlers and the like; to render something, use `IsAllowed`. */
export const isAnAllowedFunction = (keys?: PermissionKeys, permissions?: Permissions, some?: boolean) =>
  mayBeDone(keys, permissions ?? store.getState().user.permissions, some);
