export { RankingOfIraniansApi } from './credit/api';
export { RecordVoice } from './voice/RecordVoice';
