/** One of the values of a table: `ValueOf<typeof CARD_STATUS>`. */
export type ValueOf<Table> = Table[keyof Table];
