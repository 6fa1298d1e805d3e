export interface Device {
  /** Part of the passphrase that encrypts stored records, so it must never change. */
  applicationName: string;
  brand: string;
  /** The name that its owner has given it. */
  name: string;
  model: string;
  /** The maker's short name for the model. */
  modelId: string;
  /** The API level on Android. */
  osVersion: number | string;
  /** Never changes on this device: stored records are encrypted with it. */
  id(): Promise<string>;
  /** The id by which the bank recognises this installation. */
  uniqueId(): Promise<string>;
}
