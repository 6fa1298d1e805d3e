export interface PageHandle {
  /** Goes one page back inside the frame. Returns false if there is none. */
  goBack(): boolean;
}

export interface PageProps {
  /** An address that has been checked to be http or https, or HTML. */
  source: { uri: string } | { html: string };
  /** Whatever the page stores is deleted when it is closed. */
  incognito: boolean;
  cacheEnabled: boolean;
  /** Called with the messages that the page at `uri` posts to the app. Those of other pages are ignored. */
  onMessage?: (message: string) => void;
  onLoading: (isLoading: boolean) => void;
  getModalRef?: (page: PageHandle) => void;
}
