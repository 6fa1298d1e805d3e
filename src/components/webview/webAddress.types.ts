/**
 * The address for the frame; undefined unless it is a web page, because addresses come from the server and from pages.
 */
export type WebAddress = (address: string | undefined) => string | undefined;
