export interface Credentials {
  username: string;
  password: string;
}

export type BiometryType = 'TouchID' | 'FaceID' | 'OpticID' | 'Fingerprint' | 'Face' | 'Iris';

/** The texts of the system's prompt. */
export interface Prompt {
  title: string;
  subtitle: string;
  cancel: string;
}

export interface Keychain {
  /** Replaces the entry of that name. A guarded one can be read only by the owner of the device. */
  set(service: string, credentials: Credentials, options: { guarded: boolean }): Promise<void>;
  /**
   * False when there is no entry. A guarded entry needs the prompt's texts, and can be read only while the app is in
   * sight. When the prompt is refused or fails, the error's message tells Android's code: "code: 13, msg: …".
   */
  get(service: string, prompt?: Prompt): Promise<Credentials | false>;
  /** Never prompts. */
  has(service: string): Promise<boolean>;
  remove(service: string): Promise<void>;
  /** The biometric check that the owner has set up on the device, or null. */
  biometryType(): Promise<BiometryType | null>;
}
