export { RankingOfIraniansApi, type CreditReport } from './credit/api';
