/** Has long lists draw their next rows without waiting for an idle moment. */
export type DrawListsPromptly = () => void;
