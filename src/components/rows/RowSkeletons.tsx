import { FontSize } from '@/theme/fonts';
import { SKELETON_TEXT_WIDTH, TRANSACTION_ARROW_SIZE } from '@/theme/sizes';
import { BarLine, Circle } from './bars';
import { Row } from './Row';

const { small, medium, large } = SKELETON_TEXT_WIDTH;
const { xxSmall, xSmall } = FontSize;

export const MyDepositSkeleton = () => (
  <Row flush>
    <BarLine start={[small, xSmall]} end={[small, xSmall]} />
    <BarLine start={[medium, FontSize.xLarge]} end={[small, xSmall]} />
  </Row>
);

export const MyDestinationSkeleton = () => (
  <Row icon={<Circle size={32} />}>
    <BarLine start={[medium, xSmall]} />
    <BarLine start={[small, FontSize.large]} />
  </Row>
);

export const MyDeviceSkeleton = () => (
  <Row icon={<Circle size={20} />}>
    <BarLine start={[small, xSmall]} end={[small, xSmall]} />
    <BarLine start={[small, xxSmall]} end={[small, xxSmall]} />
  </Row>
);

export const MyTransactionsSkeleton = ({ amountSize = xSmall }: { amountSize?: number }) => (
  <Row icon={<Circle size={TRANSACTION_ARROW_SIZE} style={{ margin: 3 }} />}>
    <BarLine start={[small, xSmall]} end={[medium, amountSize]} />
    <BarLine start={[large, xxSmall]} end={[small, xxSmall]} />
  </Row>
);

export const MyCardsSkeleton = () => (
  <Row flush icon={<Circle size={32} />}>
    <BarLine start={[small, xSmall]} />
    <BarLine start={[medium, FontSize.large]} end={[small, xSmall]} />
  </Row>
);
