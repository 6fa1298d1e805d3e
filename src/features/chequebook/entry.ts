export { BouncedCheque } from './bounced/BouncedCheque';
export { ChequeTransfer } from './forms/ChequeTransfer';
export { IssueCheque } from './forms/IssueCheque';
export { ChequeInquiry } from './inquiry/ChequeInquiry';
export { Cheque } from './menu/Cheque';
export { ChequeInquiryResult } from './result/ChequeInquiryResult';
