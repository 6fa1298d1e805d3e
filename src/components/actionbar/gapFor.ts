/** So much of an item must be in sight, and so much of it hidden, that it is seen to go on. */
const CUT = 12;

/**
 * The space between the items of a row that is wider than its room. With it the edge of the screen cuts an item, which
 * tells that more follow; otherwise one could end exactly there.
 */
export function gapFor(widths: readonly number[], padding: number, room: number) {
  let start = 0;
  let gap = 0;
  widths.forEach((width, index) => {
    const end = start + width - padding;
    if (index > 0 && start + padding + CUT <= room) gap = Math.max(0, room + CUT - end) / index;
    start += width;
  });
  return start - padding <= room ? 0 : gap;
}
