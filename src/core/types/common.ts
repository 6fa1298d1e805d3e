/** The bank's identifier of a record. The app only sends it back. */
export type Id = number | string;

/** A picture inside an answer, in Base64: a PNG, or SVG markup with any other type. */
export interface Picture {
  data: string;
  mimeType: string;
}

export interface Bank {
  label?: string;
  logo?: Picture | null;
}

export interface Branch {
  name?: string;
  code?: string;
}

export interface Limits {
  min?: number;
  max?: number;
}

/** A list in two parts: the customer's favourites, then the others. Each part is in the bank's order. */
export interface ListPair<Item> {
  favoriteItems: Item[];
  otherItems: Item[];
}

/** In the store, an empty array means that a list isn't loaded yet. A loaded list is always an object. */
export type NotLoaded = [];
