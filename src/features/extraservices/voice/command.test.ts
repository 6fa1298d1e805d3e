import type { VoiceCommand } from '@/core/types/user';
import { choicesOf, decide, readCommand, sentenceOf } from './command';

const entry = (title: string, number = '1') => ({ contact: { title, number } });
const [current, savings] = [entry('جاری'), entry('پس‌انداز')];
const [ownCard, otherCard] = [entry('مینا', '6815300000000001'), entry('کاوه', '6219860000000001')];
const toCard = { action: 'transfer', type: 'deposit_to_card' };

test.each<[VoiceCommand | null, string, number, string]>([
  [
    { ...toCard, sources: [current], destinations: [otherCard, ownCard], amount: 1500 },
    'follow',
    0,
    "انجام عملیات 'انتقال وجه' به مینا از جاری به مبلغ 1٬500 ریال",
  ],
  [{ ...toCard, destinations: [otherCard] }, 'refuse', 0, "انجام عملیات 'انتقال وجه' به کاوه"],
  [
    { action: 'transfer', type: 'card_to_iban', destinations: [ownCard, otherCard] },
    'refuse',
    0,
    "انجام عملیات 'انتقال وجه'",
  ],
  [{ action: 'transfer', destinations: [ownCard, otherCard] }, 'follow', 0, "انجام عملیات 'انتقال وجه'"],
  [{ action: 'charge', destinations: [ownCard] }, 'follow', 0, "انجام عملیات 'خرید شارژ' برای مینا"],
  [{ action: 'charge', destinations: [ownCard, otherCard] }, 'wait', 2, "انجام عملیات 'خرید شارژ'"],
  [{ action: 'invoice', sources: [current, savings] }, 'wait', 2, "انجام عملیات 'صورتحساب'"],
  [{ action: 'balance', sources: [current], balance: 0 }, 'follow', 0, 'موجودی جاری 0 ریال می‌باشد'],
  [
    { action: 'balance', sources: [current, savings], balance: 12_000 },
    'wait',
    0,
    'موجودی همه سپرده‌های شما  12٬000 ریال می‌باشد',
  ],
  [{ action: 'constructor', destinations: [ownCard] }, 'follow', 0, "انجام عملیات ' نامشخص ' مینا"],
  [null, 'wait', 0, "انجام عملیات ' نامشخص '"],
])('%j: %s, with %i choices', (answer, decision, choices, sentence) => {
  const command = readCommand(answer);
  expect([decide(command), choicesOf(command).length, sentenceOf(command)]).toEqual([decision, choices, sentence]);
});
