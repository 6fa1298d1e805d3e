export { DeactivateBiometric } from './biometric/DeactivateBiometric';
export { MessagesApi } from './messages/api';
export { ReferralApi } from './referral/ReferralApi';
export { referralChanged } from './referral/referralChanged';
export { ReferralCodeModal } from './referral/ReferralCodeModal';
