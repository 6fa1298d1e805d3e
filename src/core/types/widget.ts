import type { WidgetSize, WidgetType } from '../constants/widgets';
import type { Id } from './common';

/** The bank may send kinds that this version of the app doesn't know; they are kept, but not rendered. */
export type ByWidgetType<Value> = Partial<Record<WidgetType, Value>>;

export interface WidgetDefaultConfig {
  /** The widget is rendered in the first of these sizes. */
  availableSizes?: WidgetSize[];
  size?: WidgetSize;
  emptyMessage?: string;
  actions?: { screen?: string }[];
  availableChoices?: unknown[];
  [setting: string]: unknown;
}

/** What the customer chose for the widget. */
export interface WidgetUserConfig {
  size?: WidgetSize;
  choice?: Id[];
  [setting: string]: unknown;
}

export interface WidgetDetails {
  backgroundImage?: string;
  /** How many items are shown, and how many placeholders while they load. */
  dataLength?: number;
  hasMetaData?: boolean;
  icon?: string;
  id?: Id;
  /** How many items the customer may choose; missing means any number. */
  maxLength?: number;
  staticConfig?: Record<string, unknown>;
  title?: string;
  /** How many items of this kind the customer has. */
  total?: number;
  view?: unknown;
}

/** A widget in the lists in which the customer arranges the home screen. */
export interface ArrangedWidget {
  icon?: string;
  id: Id;
  title?: string;
  /** "userWidget": the customer has it already. "widget": it can be added. */
  type: 'userWidget' | 'widget';
}

/** A widget, a card or a deposit in a list in which the customer chooses and orders. */
export interface SortRow {
  id: Id;
  /** For a card or a deposit, its number. */
  title?: string;
  subtitle?: string | null;
  /** If this is "card" or "deposit", the title is shown as an account number. */
  type: string;
  icon?: string;
}

/** An element of the customer's list, as the bank sends it. */
export interface WidgetEntry {
  id: Id;
  userConfig?: WidgetUserConfig | null;
  widget: Omit<WidgetDetails, 'maxLength' | 'total'> & {
    type: WidgetType;
    actions?: unknown[];
    defaultConfig?: WidgetDefaultConfig;
    filterMaxLength?: number;
    totalLength?: number;
  };
}

export interface ClubPoints {
  point?: number;
}

export interface SavingsGoal {
  title?: string;
  totalPrice?: number;
  savedPrice?: number;
}

export interface MonthlyReport {
  accountNumber?: string | null;
  creditAmount?: number | null;
  debitAmount?: number | null;
  month?: { label?: string };
}
