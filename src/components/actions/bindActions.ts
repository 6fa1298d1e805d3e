import type { ActionItem } from './ActionItem';

/**
 * One row of a table that declares a menu. The screen passes the row's handler to `bindActions`, under the name in
 * `action`.
 */
export interface ActionRow<Action extends string = string> extends Omit<ActionItem, 'method' | 'disabled'> {
  action: Action;
  /** An action bar copies the number that `value` names, and needs no handler. */
  type?: 'copy';
}

/**
 * Turns a table into a menu. Each row finds its handler by name, not by position, so a row can be left out of the table
 * without giving the others wrong handlers.
 */
export const bindActions = <Action extends string>(
  table: readonly ActionRow<Action>[],
  handlers: Partial<Record<NoInfer<Action>, () => void>>,
  disabled: Partial<Record<NoInfer<Action>, boolean>> = {},
) => table.map((row) => ({ ...row, method: handlers[row.action], disabled: disabled[row.action] }));
