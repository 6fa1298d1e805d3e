/** Icon for what the keychain calls the device's way of knowing its owner. */
export const BIOMETRY_TYPE = {
  Face: 'TouchID',
  FaceID: 'FaceID',
  Fingerprint: 'Fingerprint',
  TouchID: 'TouchID',
} as const;
