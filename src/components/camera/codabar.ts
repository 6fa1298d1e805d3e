/** The first and the last sign of a Codabar only say where it begins and ends; not every reader leaves them out. */
export const withoutEnds = (text: string) => text.replace(/^[A-D](.+)[A-D]$/i, '$1');
