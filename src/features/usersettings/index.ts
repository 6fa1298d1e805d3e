export { DeactivateBiometric } from './biometric/DeactivateBiometric';
export { ReferralApi } from './referral/ReferralApi';
export { ReferralCodeModal } from './referral/ReferralCodeModal';
