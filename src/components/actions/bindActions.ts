import type { ActionItem } from './ActionItem';

/** A row of a menu's table: all but its handler, which the screen adds under the name in `action`. */
export interface ActionRow<Action extends string = string> extends Omit<ActionItem, 'method' | 'disabled'> {
  action: Action;
  /** An action bar copies the number that `value` names, and needs no handler. */
  type?: 'copy';
}

/** Makes a menu of a table. Rows find their handlers by name, so leaving one out never moves a handler to another. */
export const bindActions = <Action extends string>(
  table: readonly ActionRow<Action>[],
  handlers: Partial<Record<NoInfer<Action>, () => void>>,
  disabled: Partial<Record<NoInfer<Action>, boolean>> = {},
) => table.map((row) => ({ ...row, method: handlers[row.action], disabled: disabled[row.action] }));
