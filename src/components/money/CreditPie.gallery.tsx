import { CreditPie } from './CreditPie';

export const states = {
  'two thirds came in': () => <CreditPie credit={96_500_000} debit={47_492_000} />,
  'only in': () => <CreditPie credit={1} debit={0} />,
  nothing: () => <CreditPie credit={0} debit={0} />,
};
