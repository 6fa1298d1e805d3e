import { useMemo, useState } from 'react';
import { useLocked } from '@/core/hooks/useLocked';
import { usePages } from '@/core/hooks/usePages';
import { reportUnlessTold } from '@/core/net/errors';
import { getUnreadMessage } from '@/core/statestore/app/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { MessagesApi } from './api';
import { countUnread } from './countUnread';
import { withoutRepeats } from './inbox';

const loadPage = async (page: number) => {
  const { data } = await MessagesApi.getMessages({ page });
  return { rows: recordsIn(data.messages), hasMoreData: Boolean(data.hasMoreData) };
};

/** The messages that are loaded. When one is read, the number of unread messages on Home's bell decreases. */
export const useInbox = () => {
  const dispatch = useAppDispatch();
  const unread = useAppSelector((state) => state.app.unreadMessage);
  const { rows, ...paging } = usePages(loadPage, 1);
  const [readAt, setReadAt] = useState<ReadonlyMap<string, number>>(new Map());

  const messages = useMemo(
    () => withoutRepeats(rows).map((row) => ({ ...row, readAt: row.readAt || readAt.get(row.uniqueId) })),
    [rows, readAt],
  );

  const onRead = useLocked((uniqueId: string) => {
    if (readAt.has(uniqueId)) return;
    setReadAt((read) => new Map(read).set(uniqueId, Date.now()));
    // A message opened from a push notification may be missing in the list, or already marked as read there, and Home
    // may still be waiting for the number. Then only the bank knows it.
    if (unread > 0 && rows.some((row) => row.uniqueId === uniqueId && !row.readAt))
      dispatch(getUnreadMessage(unread - 1));
    else dispatch(countUnread()).catch(reportUnlessTold);
  });

  return { ...paging, messages, onRead };
};
