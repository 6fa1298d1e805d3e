/** Icon for each type of biometric check that the keychain reports. */
export const BIOMETRY_TYPE = {
  Face: 'TouchID',
  FaceID: 'FaceID',
  Fingerprint: 'Fingerprint',
  TouchID: 'TouchID',
} as const;
