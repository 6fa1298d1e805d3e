export { AmountScreen } from './amount/AmountScreen';
export { AutoTransferList } from './automatic/AutoTransferList';
export { RegisterAutoTransfer } from './automatic/RegisterAutoTransfer';
export { FinalCheckScreen } from './check/FinalCheckScreen';
export { TransferMainScreen } from './tab/TransferMainScreen';
