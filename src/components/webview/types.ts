export interface PageHandle {
  /** One step back among the pages seen in the frame; false when there is none. */
  goBack(): boolean;
}

export interface PageProps {
  /** An address that is checked to be http or https, or the document itself. */
  source: { uri: string } | { html: string };
  /** What the page stores doesn't outlive it. */
  incognito: boolean;
  cacheEnabled: boolean;
  /** Gets the texts that the page at `uri` posts to the app. Those of other pages reach nobody. */
  onMessage?: (message: string) => void;
  onLoading: (isLoading: boolean) => void;
  getModalRef?: (page: PageHandle) => void;
}
