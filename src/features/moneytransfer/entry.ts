export { AmountScreen } from './amount/AmountScreen';
export { FinalCheckScreen } from './check/FinalCheckScreen';
export { TransferMainScreen } from './tab/TransferMainScreen';
