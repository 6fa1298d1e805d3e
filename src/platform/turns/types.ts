/**
 * Does the work when no other tab of the browser is doing work of the same name. On a phone the app is never open twice.
 */
export type InTurn = <Result>(name: string, work: () => Promise<Result>) => Promise<Result>;
