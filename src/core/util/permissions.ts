import type { PermissionKey } from '../constants/permissions';

/** One permission, or several of which the customer needs all, or `some`. */
export type PermissionKeys = PermissionKey | '' | readonly PermissionKey[] | null | undefined;

/** What the bank allows the customer, as it stands in the customer's record. */
export type Permissions = readonly string[] | null | undefined;

const holds = (permissions: readonly string[], keys: PermissionKey | readonly PermissionKey[], some: boolean) => {
  if (typeof keys === 'string') return permissions.includes(keys);
  const held = (key: PermissionKey) => permissions.includes(key);
  return some ? keys.some(held) : keys.every(held);
};

/** Whether something may be shown. Without `keys` it needs no permission. */
export function mayBeShown(keys: PermissionKeys, permissions: Permissions, some = false): boolean {
  if (!keys) return true;
  return permissions?.length ? holds(permissions, keys, some) : false;
}

/** Whether something may be done: never without any permission or without `keys`. With '' any permission is enough. */
export function mayBeDone(keys: PermissionKeys, permissions: Permissions, some = false): boolean {
  if (!permissions?.length || keys === null || keys === undefined) return false;
  return keys === '' || holds(permissions, keys, some);
}
