export { DeactivateBiometric } from './biometric/DeactivateBiometric';
export { countUnread } from './messages/countUnread';
export { ReferralApi } from './referral/ReferralApi';
export { referralChanged } from './referral/referralChanged';
export { ReferralCodeModal } from './referral/ReferralCodeModal';
