import { generateHeaderDetails, generatePeriodData, generateTransactions, invoiceOf } from './invoiceRows';

it('writes numbers as texts, and gives an amount of 0 no value', () => {
  const invoice = invoiceOf(
    JSON.parse('{"invoices":[{"creditInvoice":{"lineOfCredit":5000,"totalDebt":0,"backupAccountId":12}}]}'),
  );
  expect(generateHeaderDetails(invoice).map(({ value }) => value)).toEqual(['5٬000 ریال', undefined, '12']);
});

it('reads a transaction’s day as a Jalali one, and its side from `debtor`; no row opens details', () => {
  const sections = generateTransactions([
    { dateCapture: '1403/7/9', amount: 70, debtor: true },
    { dateCapture: '1403/7/9', amount: 30, debtor: false },
  ]);
  const title = 'دوشنبه 9 مهر 1403';
  expect(sections).toMatchObject([
    { title, data: [{ transactionAmountDebit: 70, transactionAmountCredit: 0, hasDetail: false }] },
    { title, data: [{ transactionAmountDebit: 0, transactionAmountCredit: 30, hasDetail: false }] },
  ]);
});

it('keeps the bank’s order of periods, and bears one without an invoice', () => {
  const period = { invoices: [{ creditInvoice: { invoiceNo: 7, invoiceDate: '1403/08/01', totalDebt: 9 } }] };
  expect(generatePeriodData([period, { invoices: [] }])).toMatchObject([
    { title: 'دوره 7 - 1403/08/01', data: [{ period, transactionAmountDebit: 9, hasDetail: false }] },
    { title: 'دوره ' },
  ]);
});
