/** Family name → font file, as `require` gives it. */
export type FontTable = Readonly<Record<string, number | string>>;

/**
 * Registers the font families. If it returns a promise, await it before rendering texts; browsers return none, and load
 * a font when it is first used.
 */
export type RegisterFonts = (fonts: FontTable) => Promise<void> | undefined;

/** Loads fonts that will soon be used: a text is invisible until its font is loaded. */
export type PrepareFonts = (families: readonly string[]) => void;
