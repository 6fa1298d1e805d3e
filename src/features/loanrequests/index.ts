export { BpmsApi } from './api';
export { requestStatusLook } from './requestStatus';
