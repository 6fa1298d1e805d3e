export { GiftStackScreen } from './history/GiftStackScreen';
export { GiftAmountAndText } from './send/GiftAmountAndText';
export { GiftConfirm } from './send/GiftConfirm';
export { GiftGetPhoneNumber } from './send/GiftGetPhoneNumber';
export { GiftListAnimation } from './send/GiftListAnimation';
export { GiftReceipt } from './send/GiftReceipt';
