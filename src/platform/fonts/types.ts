/** Family name → font file, as `require` gives it. */
export type FontTable = Readonly<Record<string, number | string>>;

/** Makes the families known to the system. On phones texts must wait for it, browsers load a face when it is first drawn. */
export type RegisterFonts = (fonts: FontTable) => Promise<void>;
