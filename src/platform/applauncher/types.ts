export interface AppLauncher {
  /** Starts an Android app; throws where it isn't installed. iPhones know no package names and do nothing. */
  open(packageName: string): void;
}
