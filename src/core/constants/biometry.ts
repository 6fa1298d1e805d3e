/** Icon for what the keychain calls the device's way of knowing its owner. */
export const BIOMETRY_TYPE = { Face: 'TouchID', FaceID: 'FaceID', Fingerprint: 'Fingerprint', TouchID: 'TouchID' } as const;

/** Answer of a sign-in by finger or face when no password is kept for the customer. */
export const EMPTY_KEYCHAIN = 'EMPTY_KEYCHAIN';
