import type { InquiryType } from '../constants';
import type { InquiryRecord } from '../records';
import { createData } from './summary';

const setting = { minAmountForChequeReason: 1000, chequeReasons: { 3: 'اجاره' } };

const shown = (key: string, data: InquiryRecord, kind?: InquiryType['id']) =>
  Object.fromEntries(
    createData({ data, setting, type: { id: key, key, screen: '' } }, kind)
      .filter(({ description }) => description)
      .map(({ label, description }) => [label, description]),
  );

const both = { recievers: [{ name: 'R', idCode: '1' }], holders: [{ name: 'H', idCode: '2' }] };

test.each<[string, InquiryType['id'] | undefined, InquiryRecord, (string | undefined)[]]>([
  ['ACCEPT', undefined, both, ['R', 'H', '2']],
  ['TRANSFER', undefined, both, ['R', 'H', '2']],
  ['CANCEL', undefined, { ...both, holders: [] }, ['R', undefined, undefined]],
  ['INQUIRY', 'INQUIRY_RECEIVER', both, ['R', 'H', '2']],
  ['INQUIRY', 'INQUIRY_ISSUER', both, ['H', 'R', '1']],
  ['INQUIRY', 'INQUIRY_TRANSFER', { ...both, recievers: [] }, ['H', '-', '-']],
  ['INQUIRY', 'INQUIRY_ISSUER', { receiverName: 'N' }, [undefined, undefined, undefined]],
  ['OTHER', undefined, { recievers: both.recievers, receiverName: 'N' }, ['N', 'R', '1']],
])('owner and payee for %s %s of %j', (key, kind, data, expected) => {
  const rows = shown(key, data, kind);
  expect([rows['صاحب حساب'], rows['در وجه'], rows['شماره ملی/شناسه ملی']]).toEqual(expected);
});

test.each([
  [1000, undefined],
  ['1,001', 'اجاره'],
])('the purpose of %s rials', (amount, purpose) => {
  expect(shown('ACCEPT', { amount, reason: 3 })['بابت چک/آخرین انتقال']).toBe(purpose);
});

test('a blank leaf shows its account and no payee, and digits that come as numbers keep their rows', () => {
  const leaf = { branchCode: 1024, seriesNo: 94, serialNo: 731, dueDate: 14050105, iban: 'IR06' };
  expect(shown('ISSUE', { ...leaf, ...both, verificationResultDetails: [{ name: 'سارا' }] })).toEqual({
    'کدشعبه صادرکننده چک': '1024',
    'سری و سریال چک': '94/731',
    'صاحب حساب': 'سارا',
    'تاریخ سررسید چک': '1405/01/05',
    'شماره شبا': 'IR06',
  });
});
