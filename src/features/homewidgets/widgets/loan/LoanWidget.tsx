export const LoanWidget = () => null;
