export { CustomerDefinitionApi } from './api';
export { DepositGroup, type GroupCode } from './form/DepositGroup';
