import { APP_VERSION, TAVORO_SENTRY_DSN, TAVORO_SENTRY_ENV } from '@/core/settings';
import { crashReports } from '@/platform/crashreports';

/** A build without an endpoint reports nothing. */
export const startCrashReports = () => {
  if (!TAVORO_SENTRY_DSN) return;
  crashReports.start(async () => {
    const { connect } = await import('@/platform/crashreports/service');
    return connect({ dsn: TAVORO_SENTRY_DSN, environment: TAVORO_SENTRY_ENV, release: APP_VERSION });
  });
};
