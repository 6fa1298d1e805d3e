import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { usePages } from '@/core/hooks/usePages';
import { getUnreadMessage } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { MessagesApi } from './api';
import { withoutRepeats } from './inbox';

const loadPage = async (page: number) => {
  const { data } = await MessagesApi.getMessages({ page });
  return { rows: recordsIn(data?.messages), hasMoreData: Boolean(data?.hasMoreData) };
};

/** The loaded messages. One that is read counts down the bell once, also if its row arrives only afterwards. */
export const useInbox = () => {
  const dispatch = useAppDispatch();
  const { rows, ...paging } = usePages(loadPage, 1);
  const [readAt, setReadAt] = useState<ReadonlyMap<string, number>>(new Map());
  const counted = useRef(new Set<string>());

  useEffect(() => {
    for (const { uniqueId, readAt: readBefore } of rows) {
      if (readBefore || !readAt.has(uniqueId) || counted.current.has(uniqueId)) continue;
      counted.current.add(uniqueId);
      dispatch((send, getState) => void send(getUnreadMessage(Math.max(getState().app.unreadMessage - 1, 0))));
    }
  }, [rows, readAt, dispatch]);

  const messages = useMemo(
    () => withoutRepeats(rows).map((row) => ({ ...row, readAt: row.readAt || readAt.get(row.uniqueId) })),
    [rows, readAt],
  );
  const onRead = useCallback((uniqueId: string) => setReadAt((read) => new Map(read).set(uniqueId, Date.now())), []);

  return { ...paging, messages, onRead };
};
