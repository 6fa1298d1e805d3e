import { KEY_COLORS } from '@/core/constants/tagColors';

const REQUEST_STATUS = {
  inProgress: 'IN_PROGRESS',
  failed: 'FAILED',
  reject: 'REJECT_BY_ADMIN',
  success: 'SUCCESS',
} as const;

/** The icon and the tag's colour for a request. An unknown status looks like one that is waiting. */
export function requestStatusLook(status?: string | null) {
  switch (status) {
    case REQUEST_STATUS.failed:
    case REQUEST_STATUS.reject:
      return { icon: 'Error', color: KEY_COLORS.red } as const;
    case REQUEST_STATUS.success:
      return { icon: 'Success', color: KEY_COLORS.green } as const;
    default:
      return { icon: 'Waiting', color: KEY_COLORS.gray } as const;
  }
}
