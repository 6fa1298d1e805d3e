import { Ring } from '@/components/chart/Ring';
import { Colors } from '@/theme/colors';

interface Props {
  /** What came in and what went out, in rials. */
  credit: number;
  debit: number;
}

/** The share of what came in, in whole percent. */
const creditShare = ({ credit, debit }: Props) =>
  credit + debit > 0 ? Math.round((100 * credit) / (credit + debit)) : 0;

/** A ring whose green part shows how much of the money that moved came in. */
export const CreditPie = (sums: Props) => (
  <Ring
    flat
    size={26}
    radius={10.5}
    width={5}
    color={Colors.primary}
    trackColor={Colors.background}
    share={creditShare(sums) / 100}
  />
);
