import { useMemo, useState } from 'react';
import { useLocked } from '@/core/hooks/useLocked';
import { usePages } from '@/core/hooks/usePages';
import { reportUnlessTold } from '@/core/net/errors';
import { getUnreadMessage } from '@/core/statestore/app/actions';
import { useAppDispatch, type Thunk } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { MessagesApi } from './api';
import { withoutRepeats } from './inbox';

const loadPage = async (page: number) => {
  const { data } = await MessagesApi.getMessages({ page });
  return { rows: recordsIn(data.messages), hasMoreData: Boolean(data.hasMoreData) };
};

const countDown: Thunk = (dispatch, getState) =>
  void dispatch(getUnreadMessage(Math.max(getState().app.unreadMessage - 1, 0)));

const countAnew: Thunk<Promise<void>> = async (dispatch) => {
  const { data } = await MessagesApi.getMessagesInfo();
  dispatch(getUnreadMessage(Number(data?.totalUnread) || 0));
};

/** The messages that are loaded. When one is read, the number of unread messages on Home's bell decreases. */
export const useInbox = () => {
  const dispatch = useAppDispatch();
  const { rows, ...paging } = usePages(loadPage, 1);
  const [readAt, setReadAt] = useState<ReadonlyMap<string, number>>(new Map());

  const messages = useMemo(
    () => withoutRepeats(rows).map((row) => ({ ...row, readAt: row.readAt || readAt.get(row.uniqueId) })),
    [rows, readAt],
  );

  const onRead = useLocked((uniqueId: string) => {
    if (readAt.has(uniqueId)) return;
    setReadAt((read) => new Map(read).set(uniqueId, Date.now()));
    // A message opened from a push notification may be missing in the list, or already marked as read there. Then only
    // the bank knows the number.
    if (rows.some((row) => row.uniqueId === uniqueId && !row.readAt)) dispatch(countDown);
    else dispatch(countAnew).catch(reportUnlessTold);
  });

  return { ...paging, messages, onRead };
};
