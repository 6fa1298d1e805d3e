/** Codabar codes begin and end with a letter that carries no data. Not every reader leaves these out. */
export const withoutEnds = (text: string) => text.replace(/^[A-D](.+)[A-D]$/i, '$1');
