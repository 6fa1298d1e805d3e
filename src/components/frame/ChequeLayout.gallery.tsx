import type { ComponentProps } from 'react';
import { FormContainer } from '@/components/cardbox/FormContainer';
import { ChequeLayout } from './ChequeLayout';

const nothing = () => undefined;

const Page = (props: ComponentProps<typeof ChequeLayout>) => (
  <ChequeLayout title="تایید یا رد چک" hasBack hasCancelPress={nothing} button buttonLabel="تایید چک" {...props}>
    <FormContainer description="چک را با برگه‌ای که در دست دارید مقایسه کنید." />
  </ChequeLayout>
);

export const states = {
  'two buttons': () => <Page hasSecondButton secondButtonLabel="رد چک" />,
  sending: () => <Page loading />,
  waiting: () => <Page layoutLoading />,
};
