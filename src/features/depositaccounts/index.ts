export { DEPOSIT_COPY_ACTIONS, DEPOSIT_MAIN_ACTIONS } from './actionTables';
export { DepositsApi } from './api';
export { describeDeposit } from './describeDeposit';
