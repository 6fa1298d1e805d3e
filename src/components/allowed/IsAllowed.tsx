import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeShown, type PermissionKeys, type Permissions } from '@/core/util/permissions';

interface Props {
  /** One permission, or several of which the customer needs all. */
  mustHave?: PermissionKeys;
  /** True: one of several permissions is enough. */
  some?: boolean;
  /** Checked in place of the customer's own permissions. */
  localPermission?: Permissions;
  children?: ReactNode;
}

/** Renders its children only for a customer with the permission. */
export const IsAllowed = ({ mustHave, some, localPermission, children }: Props) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  return mayBeShown(mustHave, localPermission ?? permissions, some) ? children : null;
};
