import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import type { PermissionKeys } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';

/**
 * Something that the customer can do with an account, a card or a receipt. Screens declare these in tables; bars,
 * sheets and menus render them.
 */
export interface ActionItem<Given extends unknown[] = []> {
  title?: string;
  icon?: IconName;
  /** Shown in place of `icon` while the value that `toggleValue` names is truthy. */
  toggleIcon?: IconName;
  toggleValue?: string;
  /** The name of the value that the item shows or copies. */
  value?: string;
  showValue?: boolean;
  /** The message shown after copying. */
  message?: string;
  method?: (...given: Given) => void;
  disabled?: boolean;
  permission?: PermissionKeys;
  /** One of several permissions is enough. */
  some?: boolean;
  tourGuideElementName?: string;
}

/** The values that items refer to by name: the card's number, whether it is a favourite. */
export type ActionValues = Readonly<Record<string, unknown>>;

export const iconOf = (
  { icon, toggleIcon, toggleValue = '' }: Pick<ActionItem, 'icon' | 'toggleIcon' | 'toggleValue'>,
  values: ActionValues,
) => (toggleIcon && values[toggleValue] ? toggleIcon : icon);

export const valueOf = ({ value = '' }: Pick<ActionItem, 'value'>, values: ActionValues) => {
  const text = values[value];
  return typeof text === 'string' && text ? text : undefined;
};

/** Copies `text` and says so; without a text, calls the item's own method with the given arguments. */
export function runAction<Given extends unknown[]>(
  { message, method }: Pick<ActionItem<Given>, 'message' | 'method'>,
  text: string | undefined,
  ...given: Given
) {
  if (text === undefined) method?.(...given);
  else copyToClipBoardWithRawValue(text, message);
}
