export { ActionHeader } from './ActionHeader';
export { DetailHeader } from './DetailHeader';
