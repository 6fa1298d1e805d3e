import type { WidgetSize } from '@/core/constants/widgets';

/** Places in the list, row by row. Small and medium widgets share rows of two; a lone medium one is as wide as a large one. */
export const inRows = (sizes: readonly WidgetSize[]) => {
  const rows: (number | number[])[] = [];
  for (let place = 0; place < sizes.length; place++) {
    const [size, next = 'L'] = sizes.slice(place);
    if (size === 'L' || next === 'L') rows.push(size === 'S' ? [place] : place);
    else rows.push([place, ++place]);
  }
  return rows;
};
