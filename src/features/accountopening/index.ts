export { DepositGroup, type GroupCode } from './form/DepositGroup';
