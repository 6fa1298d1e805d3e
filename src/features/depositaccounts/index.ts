export { DepositsApi } from './api';
