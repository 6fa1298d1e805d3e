import type { WidgetSize } from '@/core/constants/widgets';

/** Places in the list, row by row: a large widget stands alone, the others share rows of two. */
export const inRows = (sizes: readonly WidgetSize[]): (number | number[])[] => {
  const rows: (number | number[])[] = [];
  sizes.forEach((size, place) => {
    const last = rows.at(-1);
    if (size === 'L') rows.push(place);
    else if (Array.isArray(last) && last.length === 1) last.push(place);
    else rows.push([place]);
  });
  return rows;
};
