import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { isRecord } from '@/core/util/records';
import { chequeMethods } from '../constants';
import type { ChequeMethod, ChequeSetting } from '../records';

const FORMS: Record<string, ChequeMethod['screen']> = {
  [chequeMethods.ISSUE]: ROUTE_NAMES.chequeIssue,
  [chequeMethods.TRANSFER]: ROUTE_NAMES.chequeTransfer,
};

/** The rows of the menu, in the bank's order. */
export const mainMethods = (setting: ChequeSetting): ChequeMethod[] =>
  Object.entries(setting.chequeMethods ?? {})
    .filter(([, method]) => isRecord(method) && method.isMain)
    .map(([id, method]) => ({ ...method, id, screen: FORMS[id.toUpperCase()] ?? '' }));
