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

/** The customer's favourites come first, both in the bank's order. */
export interface ListPair<Item> {
  favoriteItems: Item[];
  otherItems: Item[];
}

/** Stands for a list that is still loading, also for the second time. A loaded list without items is an object. */
export type NotLoaded = [];
