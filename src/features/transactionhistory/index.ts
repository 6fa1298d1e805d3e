export { TagsApi } from './api';
