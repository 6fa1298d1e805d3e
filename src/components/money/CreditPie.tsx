import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

const SIZE = 26;
const WIDTH = 5;
const RADIUS = (SIZE - WIDTH) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

interface Props {
  /** What came in and what went out, in rials. */
  credit: number;
  debit: number;
}

/** Share of what came in, in whole hundredths. */
const creditShare = ({ credit, debit }: Props) => (credit + debit > 0 ? Math.round((100 * credit) / (credit + debit)) : 0);

const top = WIDTH / 2;
const CIRCLE = `M${SIZE / 2} ${top}a${RADIUS} ${RADIUS} 0 1 0 .001 0`;

/** How much of the money that moved came in: the green part of the ring. */
export const CreditPie = (sums: Props) => {
  const share = creditShare(sums);
  return (
    <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} fill="none" strokeWidth={WIDTH}>
      <Path d={CIRCLE} stroke={Colors.background} />
      {share > 0 && <Path d={CIRCLE} stroke={Colors.primary} strokeDasharray={`${(share / 100) * LENGTH} ${LENGTH}`} />}
    </Svg>
  );
};
