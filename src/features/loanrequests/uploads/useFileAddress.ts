import { fileAddress } from '@/core/net/address';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';

export function useFileAddress(id: Id | null | undefined) {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  return id === undefined || id === null ? undefined : fileAddress('file', id, fileToken);
}
