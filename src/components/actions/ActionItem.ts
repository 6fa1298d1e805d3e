import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import type { PermissionKeys } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';

/** Something the customer can do with an account, a card or a receipt. Screens declare them in tables; bars, sheets and menus draw them. */
export interface ActionItem<Given extends unknown[] = []> {
  title?: string;
  icon?: IconName;
  /** Drawn in place of `icon` while the value that `toggleValue` names is set. */
  toggleIcon?: IconName;
  toggleValue?: string;
  /** Which of its host's values the item shows or copies. */
  value?: string;
  showValue?: boolean;
  /** What the customer reads after copying. */
  message?: string;
  method?: (...given: Given) => void;
  disabled?: boolean;
  permission?: PermissionKeys;
  /** One of several permissions is enough. */
  some?: boolean;
  tourGuideElementName?: string;
}

/** What an item finds at its host by name: the card's number, whether it is a favourite. */
export type ActionValues = Readonly<Record<string, unknown>>;

export const iconOf = (
  { icon, toggleIcon, toggleValue = '' }: Pick<ActionItem, 'icon' | 'toggleIcon' | 'toggleValue'>,
  values: ActionValues,
) => (toggleIcon && values[toggleValue] ? toggleIcon : icon);

export const valueOf = ({ value = '' }: Pick<ActionItem, 'value'>, values: ActionValues) => {
  const text = values[value];
  return typeof text === 'string' && text ? text : undefined;
};

/** Copies `text` and says so; without one, runs the item's own method with what its host gives. */
export function runAction<Given extends unknown[]>(
  { message, method }: Pick<ActionItem<Given>, 'message' | 'method'>,
  text: string | undefined,
  ...given: Given
) {
  if (text === undefined) method?.(...given);
  else copyToClipBoardWithRawValue(text, message);
}
