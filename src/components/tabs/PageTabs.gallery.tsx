/*
 * Shows two tabs with either one open at first. `Bar` keeps the index, since PageTabs only reports
 * presses.
 */
import { useState } from 'react';
import { PageTabs } from './PageTabs';

const tabs = [
  { key: 'myFacility', title: 'تسهیلات خودم' },
  { key: 'guarantee', title: 'تسهیلاتی که ضامن شدم' },
];

const Bar = ({ first }: { first: number }) => {
  const [index, setIndex] = useState(first);
  return <PageTabs tabs={tabs} index={index} onIndexChange={setIndex} />;
};

export const states = { 'first open': () => <Bar first={0} />, 'second open': () => <Bar first={1} /> };
