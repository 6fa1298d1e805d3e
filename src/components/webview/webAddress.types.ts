/** The address as the frame may load it: only web pages, whatever the server or a page names. */
export type WebAddress = (address: string | undefined) => string | undefined;
