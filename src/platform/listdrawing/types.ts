/** Makes long lists render their next rows without waiting until the app is idle. */
export type DrawListsPromptly = () => void;
