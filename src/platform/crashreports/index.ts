import { quietly } from '../outbound/quietly';
import { scrub } from '../outbound/scrub';
import { catchUncaught } from './uncaught';

export interface CrashReport {
  name: string;
  message: string;
  stack: string[];
}
type Send = (report: CrashReport) => unknown;

let send: Send | undefined;

const isFrame = (line: string) => /^\s*at |@.*:\d+:\d+$/.test(line);

const describe = (error: Error): CrashReport => ({
  name: error.name,
  message: scrub(error.message),
  // The first lines repeat the message.
  stack: (error.stack ?? '')
    .split('\n')
    .filter(isFrame)
    .map((line) => line.trim().replace(/\?[^\s:)]*/g, '')),
});

/** Errors that nobody expected, for those who mend them. Nobody waits for it, and it never fails. */
export const crashReports = {
  /** Without a service reports are dropped. */
  start: (service: Send) => {
    if (!send) catchUncaught(crashReports.report);
    send = service;
  },
  report: (error: unknown) => quietly(() => error instanceof Error && send?.(describe(error))),
};
