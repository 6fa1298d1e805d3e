export { BlockList } from './blocks/BlockList';
export { DepositDetails } from './details/DepositDetails';
export { InquiryIban } from './iban/InquiryIban';
export { DepositAll } from './tab/DepositAll';
