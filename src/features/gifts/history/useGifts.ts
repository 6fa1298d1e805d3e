import { useCallback, useMemo, useState } from 'react';
import { usePages } from '@/core/hooks/usePages';
import { recordsIn } from '@/core/util/records';
import { PresentApi } from '../api';
import type { PresentType } from '../types';

const PAGE_SIZE = 200;

/** The gifts of one tab, and a text with their number. */
export function useGifts(presentType: PresentType) {
  const [total, setTotal] = useState(0);
  const pages = usePages(
    useCallback(
      async (page: number) => {
        const { data } = await PresentApi.getListOfDigitalGift({ presentType, size: PAGE_SIZE, page });
        setTotal(data.total ?? 0);
        return { rows: recordsIn(data.presents), hasMoreData: (page + 1) * PAGE_SIZE < (data.total ?? 0) };
      },
      [presentType],
    ),
  );
  // A gift that is sent while the pages are loading moves the last gift of one page to the next, so it would appear
  // twice.
  const rows = useMemo(() => [...new Map(pages.rows.map((gift) => [gift.id ?? gift, gift])).values()], [pages.rows]);
  const none = pages.loading ? undefined : '';
  return { ...pages, rows, subtitle: rows.length ? `${total || rows.length} هدیه` : none };
}

export type Gifts = ReturnType<typeof useGifts>;
