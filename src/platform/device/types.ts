export interface Device {
  /** What is kept on the device is enciphered with it too, so it must never change. */
  applicationName: string;
  brand: string;
  /** What its owner calls it. */
  name: string;
  model: string;
  /** The maker's short name for the model. */
  modelId: string;
  /** The API level on Android. */
  osVersion: number | string;
  /** Belongs to this device for good: what is kept on it is enciphered with it. */
  id(): Promise<string>;
  /** What the bank knows this installation by. */
  uniqueId(): Promise<string>;
}
