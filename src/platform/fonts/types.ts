/** Family name → font file, as `require` gives it. */
export type FontTable = Readonly<Record<string, number | string>>;

/**
 * Makes the families known to the system. What it gives, where it gives something, must be awaited before texts are
 * drawn; browsers load a face when it is first used.
 */
export type RegisterFonts = (fonts: FontTable) => Promise<void> | undefined;

/** Loads faces that will soon be used: a text is invisible until its face is there. */
export type PrepareFonts = (families: readonly string[]) => void;
