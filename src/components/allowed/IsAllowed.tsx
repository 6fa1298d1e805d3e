import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeShown, type PermissionKeys, type Permissions } from '@/core/util/permissions';

interface Props {
  /** One permission, or several of which the customer needs all. */
  mustHave?: PermissionKeys;
  /** One of several is enough. */
  some?: boolean;
  /** Asked in place of the customer's own permissions. */
  localPermission?: Permissions;
  children?: ReactNode;
}

/** Draws what is inside only for a customer who may use it. */
export const IsAllowed = ({ mustHave, some, localPermission, children }: Props) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  return mayBeShown(mustHave, localPermission ?? permissions, some) ? children : null;
};
