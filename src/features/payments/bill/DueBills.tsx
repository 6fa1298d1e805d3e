import { Button, DataList, Detail, GreenTitle, MoneyUnit } from '@/components';
import { Colors } from '@/theme/colors';
import { billSummary } from '../check/payloads';
import type { BillKind } from '../types';
import { hasTwoTerms, type PayableBill } from './inquiry';

const TERMS = [
  { id: 'endOfTerm', title: 'قبض پایان‌دوره', isMidTerm: false },
  { id: 'midTerm', title: 'قبض میان‌دوره', isMidTerm: true },
];

interface Props {
  billType: BillKind;
  bills: readonly PayableBill[];
  onChoose: (bill: PayableBill) => void;
}

/** The result of an inquiry: the details of one bill, or for a telephone line two bills to choose from. */
export const DueBills = ({ billType, bills, onChoose }: Props) => {
  const [first] = bills;
  if (!first) return null;

  if (!hasTwoTerms(billType)) {
    return (
      <>
        <Detail {...billSummary({ ...first, kind: first.kind ?? billType })} switchButton={false} style={null} />
        <Button buttonLabel="مرحله بعد" onSubmit={() => onChoose(first)} />
      </>
    );
  }

  const rows = TERMS.map(({ isMidTerm, ...term }) => {
    const bill = bills.find((due) => due.isMidTerm === isMidTerm);
    return { ...term, bill, disable: !bill, template: <MoneyUnit money={bill ? bill.amount : 0} /> };
  });
  return (
    <>
      <GreenTitle icon={billType.icon} title={billType.title} titleColor={Colors.dark} subtitle={first.identifier} />
      <DataList data={rows} separate firstSection={1} onPress={({ bill }) => bill && onChoose(bill)} />
    </>
  );
};
