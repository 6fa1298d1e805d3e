/** A duration in words: "1 ساعت و 30 دقیقه". Empty if it isn't known. */
export function estimate(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  const parts = [
    [Math.floor(minutes / 60), 'ساعت'],
    [minutes % 60, 'دقیقه'],
  ] as const;
  return parts
    .filter(([count]) => count > 0)
    .map((part) => part.join(' '))
    .join(' و ');
}
