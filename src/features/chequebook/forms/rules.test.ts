/*
 * Tests the checks and the request bodies of the forms for issuing and transferring a cheque. The
 * cases start from one complete set of values and one inquired cheque and vary only what they are
 * about. Most of the numbers lie right at or just past a threshold, where a purpose becomes
 * necessary.
 */
import { customerTypes } from '../constants';
import type { ChequeSetting, InquiredCheque, InquiryRecord } from '../records';
import { EMPTY_FORM, issueBody, transferBody, validateIssue, validateTransfer, type ChequeValues } from './rules';

const [person, company] = customerTypes;
const reason = { id: '3', title: 'اجاره' };
/**
 * The 24 digits without the country code. The cases refuse them as they are, and also with IR but
 * one digit short.
 */
const IBAN = '062000000000001234567890';

/**
 * The last digit of the national code is a check digit: 8 + 14 + 18 + 20 + 20 + 18 + 14 = 112
 * leaves 2 when divided by 11, and 11 - 2 = 9. Ending in 8, the same code is refused.
 */
const filled: ChequeValues = {
  ...EMPTY_FORM,
  customerType: person,
  nationalCode: '0012345679',
  receiverName: 'سارا محمدی',
  dueDate: '1406/01/05',
  amount: '500',
  description: ' اجاره ',
};
const toCompany = { customerType: company, nationalCode: '10100000001' };

const cheque = (setting: ChequeSetting = {}, data: InquiryRecord = {}): InquiredCheque => ({
  data,
  setting,
  chequeData: { icon: 'SearchCheque', title: '1234567890123456' },
  type: { id: 'issue', key: 'ISSUE', screen: 'chequeIssue' },
});

// A code has to fit the kind of receiver: a person's code fails for a company, and a company's for
// a person.
test.each<[Partial<ChequeValues>, keyof ReturnType<typeof validateIssue>, string]>([
  [{ customerType: undefined }, 'customerType', 'وارد کردن این مقدار الزامی است.'],
  [{ nationalCode: '0012345678' }, 'nationalCode', 'کدملی نادرست است'],
  [{ customerType: company }, 'nationalCode', 'کدملی نادرست است'],
  [{ nationalCode: toCompany.nationalCode }, 'nationalCode', 'کدملی نادرست است'],
  [{ receiverName: '' }, 'receiverName', 'نام گیرنده الزامی است.'],
  [{ dueDate: '' }, 'dueDate', 'وارد کردن این مقدار الزامی است.'],
  [{ amount: '' }, 'amount', 'وارد کردن این مقدار الزامی است.'],
  [{ amount: '0' }, 'amount', 'وارد کردن این مقدار الزامی است.'],
  [{ sheba: IBAN }, 'sheba', 'شماره شبا اشتباه است'],
  [{ sheba: `IR${IBAN.slice(1)}` }, 'sheba', 'شماره شبا اشتباه است'],
  [{ description: ' \n' }, 'description', 'وارد کردن این مقدار الزامی است.'],
])('a cheque with %j is not issued', (change, field, message) => {
  expect(validateIssue({ ...filled, ...change }, cheque())).toMatchObject({ isValid: false, [field]: { message } });
});

test.each([
  // receiver, amount, thresholds for persons and companies, whether a purpose is required, whether a chosen one is sent
  [{}, '2000', 2000, 1000, false, false],
  [{}, '2001', 2000, 1000, true, true],
  [toCompany, '1000', 2000, 1000, false, false],
  [toCompany, '1001', 2000, 1000, true, true],
  [toCompany, '1001', 1000, 2000, false, true],
  [{}, '9000', undefined, 1000, false, false],
  [{}, '9000', null, 1000, false, false],
  [{}, '1', 0, 1000, true, true],
])('the purpose of an issue: %j, %s rials, thresholds %s and %s', (to, amount, ofPerson, ofCompany, needed, sent) => {
  // Undefined and null mean that there is no threshold, but 0 is one, which 1 rial exceeds.
  const leaf = cheque({ minAmountForChequeReason: ofPerson, legalEntityAmountForChequeReason: ofCompany });
  // No purpose is chosen here, so the result shows whether one is required.
  expect(validateIssue({ ...filled, ...to, amount }, leaf).isValid).toBe(!needed);
  // In the fifth row, 1001 rials to a company are below its 2000, so no purpose is required; they
  // exceed the 1000 for persons, so a chosen one is still sent.
  expect(issueBody({ ...filled, ...to, amount, reason }, leaf).reason).toBe(sent ? '3' : null);
});

test.each([
  [12_000_000, false],
  ['12,000,001', true],
])('a transfer of %s rials goes by the threshold for persons, whoever gets it', (amount, needed) => {
  // A threshold of 1 for companies would demand a purpose in both rows if it counted. The amount
  // comes from the record, as a number or as text with separators.
  const held = cheque({ minAmountForChequeReason: 12_000_000, legalEntityAmountForChequeReason: 1 }, { amount });
  const values = { ...EMPTY_FORM, ...toCompany, description: 'خرید' };
  expect(validateTransfer(values, held).isValid).toBe(!needed);
  expect(transferBody({ ...values, reason }, held)).toMatchObject({ reason: needed ? '3' : null, toIban: null });
});

test('an issue goes out with the leaf as it came, the date in eight digits and the IBAN in capitals', () => {
  // Text and numbers are mixed on purpose: '0094' would lose its zeros if it were converted.
  const leaf = { bankCode: '62', branchCode: 1024, seriesNo: '0094', serialNo: 731501 };
  const values = { ...filled, amount: '12500000', sheba: `ir${IBAN}` };
  expect(validateIssue(values, cheque()).isValid).toBe(true);
  // toEqual, unlike toMatchObject, also fails on an additional field with a value.
  expect(issueBody(values, cheque({}, leaf))).toEqual({
    ...leaf,
    amount: 12_500_000,
    chequeType: 1,
    description: ' اجاره ',
    dueDate: '14060105',
    reason: null,
    receivers: [{ idCode: '0012345679', idType: 1, name: 'سارا محمدی', shahabId: '' }],
    sayadId: '1234567890123456',
    toIban: `IR${IBAN}`,
  });
});
