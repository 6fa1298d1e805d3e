export { getBoughtReport } from './credit/api';
export { RecordVoice } from './voice/RecordVoice';
