/**
 * Returns null, so mounting it has no visible effect.
 */
export const ReportWidget = () => null;
