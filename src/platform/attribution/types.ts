export interface AttributionConfig {
  appToken: string;
  environment: 'sandbox' | 'production';
  /** The id and the four parts of the signature, where the app signs what it sends. */
  appSecret?: readonly [string, string, string, string, string];
}

/** What an advertising service's library has to do. */
export interface AttributionService {
  start(config: AttributionConfig): unknown;
  setPushToken(token: string): unknown;
  track(token: string, parameters: Record<string, string>): unknown;
  deviceId(): Promise<string | null>;
  stop(): unknown;
}
