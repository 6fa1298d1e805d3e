export { TransactionsListContainer } from './TransactionsListContainer';
export { TransactionsListTemplate } from './TransactionsListTemplate';
