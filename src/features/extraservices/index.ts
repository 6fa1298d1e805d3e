export { RankingOfIraniansApi, type CreditReport } from './credit/api';
export { RecordVoice } from './voice/RecordVoice';
