export const ReportWidget = () => null;
