/** What the bank identifies a record by. The app only hands it back. */
export type Id = number | string;

/** A picture inside an answer: Base64, or markup when it is no PNG. */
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

/** A list that is being loaded, or loaded anew: an empty answer looks different. */
export type NotLoaded = [];
