/*
 * Sample states of the checkbox: a radio choice with the second item preselected, and a single
 * consent box, ticked and unticked.
 */
import { Checkbox } from './Checkbox';

const periods = [{ name: 'روزانه' }, { name: 'هفتگی', selected: true }, { name: 'ماهانه' }];
const consent = [{ name: 'قوانین و مقررات را می‌پذیرم.', selected: true }];
const refused = [{ name: 'قوانین و مقررات را می‌پذیرم.' }];

export const states = {
  'one of several': () => <Checkbox label="دوره‌ی پرداخت" data={periods} />,
  consent: () => <Checkbox singleSelect data={consent} />,
  'no consent yet': () => <Checkbox singleSelect data={refused} />,
};
