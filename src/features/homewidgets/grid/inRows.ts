import type { WidgetSize } from '@/core/constants/widgets';

/**
 * Arranges widgets in rows, and returns their positions in the list. Small and medium widgets stand in pairs; a medium
 * one without a neighbour is as wide as a large one.
 */
export const inRows = (sizes: readonly WidgetSize[]) => {
  const rows: (number | number[])[] = [];
  for (let place = 0; place < sizes.length; place++) {
    const [size, next = 'L'] = sizes.slice(place);
    if (size === 'L' || next === 'L') rows.push(size === 'S' ? [place] : place);
    else rows.push([place, ++place]);
  }
  return rows;
};
