import { newestOnly } from '@/core/hooks/newestOnly';
import { getUnreadMessage } from '@/core/statestore/app/actions';
import type { Thunk } from '@/core/statestore/store';
import { MessagesApi } from './api';

const newest = newestOnly();

/** Asks the bank for the number of unread messages, which Home's bell shows. */
export const countUnread = (): Thunk<Promise<void>> => (dispatch) =>
  newest(MessagesApi.getMessagesInfo, ({ data }) => dispatch(getUnreadMessage(Number(data?.totalUnread) || 0)));
