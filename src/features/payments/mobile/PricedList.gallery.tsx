import { List } from './List';

const packages = [
  { id: 1, title: 'بسته یک گیگابایت', subtitle: '30 روزه', amount: '100000' },
  { id: 2, title: 'بسته پنجاه گیگابایت با مصرف شبانه نامحدود', subtitle: '180 روزه', amount: '4250000' },
];

export const states = { packages: () => <List data={packages} /> };
