export interface AttributionConfig {
  appToken: string;
  environment: 'sandbox' | 'production';
  /** If reports are signed: the id and the four parts of the secret. */
  appSecret?: readonly [string, string, string, string, string];
}

/** What the library of an advertising service must offer. */
export interface AttributionService {
  start(config: AttributionConfig): unknown;
  setPushToken(token: string): unknown;
  track(token: string, parameters: Record<string, string>): unknown;
  deviceId(): Promise<string | null>;
  stop(): unknown;
}
