export { TransferApi } from './api';
export { dayToEpoch, epochToDay, todayInShamsi } from './automatic/days';
export { FIELDS, PERIODS } from './automatic/fields';
export { billValidator } from './automatic/validators';
