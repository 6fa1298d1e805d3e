import { SingCheckbox } from './SingCheckbox';

const periods = [{ name: 'روزانه' }, { name: 'هفتگی', selected: true }, { name: 'ماهانه' }];
const consent = [{ name: 'قوانین و مقررات را می‌پذیرم.', selected: true }];
const refused = [{ name: 'قوانین و مقررات را می‌پذیرم.' }];

export const states = {
  'one of several': () => <SingCheckbox label="دوره‌ی پرداخت" data={periods} />,
  consent: () => <SingCheckbox singleSelect data={consent} />,
  'no consent yet': () => <SingCheckbox singleSelect data={refused} />,
};
