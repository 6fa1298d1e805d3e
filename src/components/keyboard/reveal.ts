interface Span {
  top: number;
  bottom: number;
}

/** Between a field and the upper edge of what can be seen. */
const GAP = 8;

/** How far a page must scroll so that a field lies in sight. A field that is too tall shows its beginning. */
export const whereToScroll = (field: Span, seen: Span) => {
  const above = field.top - GAP - seen.top;
  if (above < 0) return above;
  return Math.max(0, Math.min(field.bottom - seen.bottom, above));
};
