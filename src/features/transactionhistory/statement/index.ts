export { TransactionsListContainer } from './TransactionsListContainer';
export { TransactionsListTemplate } from './TransactionsListTemplate';
export { DayList } from './DayList';
