export { CardsApi } from './api';
