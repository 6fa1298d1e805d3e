export { DeactivateBiometric } from './biometric/DeactivateBiometric';
