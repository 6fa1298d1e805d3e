export { BpmsApi } from './api';
export { requestStatusLook } from './requestStatus';
export type { ProductInfo } from './requestTypes';
