export { BlockList } from './blocks/BlockList';
export { DepositDetails } from './details/DepositDetails';
export { InquiryIban } from './iban/InquiryIban';
export { DepositType } from './opening/DepositType';
export { OpenDepositReceipt } from './opening/OpenDepositReceipt';
export { OpenDepositTemplate } from './opening/OpenDepositTemplate';
export { WithDraw } from './signature/WithDraw';
export { DepositAll } from './tab/DepositAll';
