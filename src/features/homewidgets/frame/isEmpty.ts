import { WIDGETS_TYPES, type WidgetType } from '@/core/constants/widgets';

const listIn = (data: unknown) =>
  typeof data === 'object' && data !== null && 'transactions' in data ? data.transactions : undefined;

/** The widget types that have an empty state, and the part of their data that decides it. */
const SHOWN: { [Type in WidgetType]?: (data: unknown) => unknown } = {
  [WIDGETS_TYPES.APP_TRANSACTIONS]: listIn,
  [WIDGETS_TYPES.TRANSACTION]: listIn,
  [WIDGETS_TYPES.TERMINALS]: (data) => data,
  [WIDGETS_TYPES.DIGITAL_RIAL]: (data) => data,
};

const hasNothing = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

/** Other types have no empty state: their data are always rendered. */
export const isEmpty = (type: WidgetType, data: unknown) => {
  const shownOf = SHOWN[type];
  return shownOf !== undefined && hasNothing(shownOf(data));
};
