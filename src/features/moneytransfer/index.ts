export { TransferApi } from './api';
