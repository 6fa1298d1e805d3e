import { miladitoShamsi, type ServerDate } from '@/core/util/dates';
import { recordsIn } from '@/core/util/records';

type Series = 'totalAmount' | 'totalBillAmount' | 'totalChargeAmount';

export interface Terminal {
  faName?: string | null;
  terminalNo?: string | number | null;
  /** One entry a day, in rials. */
  transactions?: ({ transactionDate?: ServerDate } & Partial<Record<Series, number | null>>)[] | null;
}

/** The chart of each terminal's week: three series on one scale. */
export const createChartData = (terminals: readonly Terminal[]) =>
  recordsIn(terminals).map(({ faName, terminalNo, transactions }, position) => {
    const days = recordsIn(transactions);
    const series = (name: Series) => days.map((day) => day[name] ?? 0);
    const data = {
      totalAmount: series('totalAmount'),
      totalBillAmount: series('totalBillAmount'),
      totalChargeAmount: series('totalChargeAmount'),
    };
    const amounts = days.length > 0 ? Object.values(data).flat() : [0];
    return {
      id: `chart_data_${position}`,
      data,
      labels: days.map(({ transactionDate }) => miladitoShamsi(transactionDate, 'ddd')),
      min: Math.min(...amounts),
      max: Math.max(...amounts),
      faName,
      terminalNo,
    };
  });

export type ChartSet = ReturnType<typeof createChartData>[number];
