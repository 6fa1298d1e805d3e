import { draftOf, formOf, withDigits, withExpiry } from './cardForm';

const PAN = '6037997012345610';
const card = { id: 1, pan: PAN, expireMonth: '07', expireYear: '03', title: 'حقوق', color: '#2e78bd' };

it('sends an untouched card back without a colour', () => {
  expect(formOf(draftOf(card))).toStrictEqual({ pan: PAN, expireMonth: '07', expireYear: '03', title: 'حقوق' });
});

it('sends a title that was deleted as an empty one, and none for a new card', () => {
  expect(formOf({ ...draftOf(card), title: ' ' }).title).toBe('');
  expect(formOf(draftOf())).not.toHaveProperty('title');
});

it('saves a card whose title the bank has emptied', () => {
  const untitled = { ...card, title: null as unknown as undefined };
  expect(formOf(draftOf(untitled))).not.toHaveProperty('title');
});

it('sends no number once a complete one is shortened', () => {
  expect(formOf(withDigits(draftOf(card), PAN.slice(0, 15))).pan).toBe('');
});

it.each([
  [5, undefined],
  [8, undefined],
  [9, '#6b4fa8'],
  [15, '#6b4fa8'],
  [16, undefined],
])('at %i digits the chosen colour is %s', (length, color) => {
  expect(formOf(withDigits({ ...draftOf(), color: '#6b4fa8' }, PAN.slice(0, length))).color).toBe(color);
});

it('takes the expiry from the picker and keeps the colour', () => {
  const draft = withExpiry({ ...draftOf(), color: '#6b4fa8' }, '1405/09');
  expect(formOf(draft)).toMatchObject({ expireYear: '05', expireMonth: '09', color: '#6b4fa8' });
});
