export { RankingOfIraniansContainer } from './credit/RankingOfIraniansContainer';
export { RankingOfIraniansFinal } from './credit/RankingOfIraniansFinal';
export { RankingOfIraniansSendCode } from './credit/RankingOfIraniansSendCode';
export { AddPhoneNumberToDeposit } from './sms/AddPhoneNumberToDeposit';
export { Tesmo } from './sms/Tesmo';
export { TesmoConfirmation } from './sms/TesmoConfirmation';
export { TesmoInfo } from './sms/TesmoInfo';
