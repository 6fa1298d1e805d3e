export { BpmsApi } from './api';
