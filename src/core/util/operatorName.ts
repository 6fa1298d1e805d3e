import { PHONE_NUMBER_OPERATORS } from '../constants/services';

export const operatorName = (operator = '') => (PHONE_NUMBER_OPERATORS as Partial<Record<string, string>>)[operator];
