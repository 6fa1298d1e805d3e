interface Span {
  top: number;
  bottom: number;
}

/** The space between a field and the edge of the visible area. */
export const GAP = 8;

/** How far a page must scroll to make a field visible. Of a field that is too tall, the beginning is shown. */
export const whereToScroll = (field: Span, seen: Span) => {
  const above = field.top - GAP - seen.top;
  if (above < 0) return above;
  return Math.max(0, Math.min(field.bottom - seen.bottom, above));
};
