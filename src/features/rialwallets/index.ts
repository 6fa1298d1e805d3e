export { chooseImage, walletKind } from './kinds';
