export interface CrashSettings {
  /** The endpoint, with the service's public key and the project's number. */
  dsn: string;
  environment: string;
  release: string;
}

/** Resolves once the report is sent, or stored where it outlives the app. */
export type Send = (error: Error, isFatal: boolean) => Promise<unknown>;

export type Connect = (settings: CrashSettings) => Send;
