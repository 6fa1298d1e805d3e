import { TileSkeleton } from '../tile/Tile';
import { ClubWidgetTemplate } from './club/ClubWidget';
import { DigitalRialWalletCarousel } from './digitalrial/DigitalRialWalletCarousel';
import { GoalWidgetTemplate } from './goal/GoalWidget';
import { KuknosTemplate } from './kuknos/Kuknos';
import { LoanWidgetLayout } from './loan/LoanWidget';
import { MirvoCardTemplate } from './mirvocard/MirvoCard';
import { PosClubTemplate } from './posclub/PosClub';
import TerminalContainer from './terminals/TerminalContainer';

const nothing = () => Promise.resolve(undefined);
const frame = { isLoading: false, getData: nothing, onWidgetPress: nothing };

const LARGE = 128_450_000_000;
const days = [
  { transactionDate: '2025-03-08', totalAmount: 9_000_000, totalBillAmount: 2_000_000 },
  { transactionDate: '2025-03-09', totalAmount: 4_000_000, totalChargeAmount: 500_000 },
];
const rejected = { id: 1024, loan: { title: 'وام خرید کالا' }, status: 'FAILED', currentStep: { title: 'اعتبارسنجی' } };

export const states = {
  loading: () => <TileSkeleton />,
  points: () => <ClubWidgetTemplate {...frame} data={[{ point: 1250 }]} />,
  'no points': () => <ClubWidgetTemplate {...frame} data={[]} />,
  goals: () => (
    <GoalWidgetTemplate {...frame} data={[{ title: 'خانه', totalPrice: LARGE, savedPrice: 0 }, { title: 'سفر' }]} />
  ),
  wallets: () => <DigitalRialWalletCarousel data={[{ balance: LARGE }, { walletType: 'BUSINESS', state: 'BAN' }]} />,
  'pale branded card': () => (
    <MirvoCardTemplate
      {...frame}
      data={[{ pan: '6815301012345678', cardState: { color: '#f3d98b' }, cashPoint: 0, yesterdayBalance: LARGE }]}
    />
  ),
  'token without a logo': () => <KuknosTemplate {...frame} data={[{ tokens: [{ label: 'پیمان', balance: 0 }] }]} />,
  'no tokens': () => <KuknosTemplate {...frame} data={[]} />,
  terminals: () => (
    <TerminalContainer {...frame} data={[{ faName: 'کارگاه', terminalNo: 1020, transactions: days }, {}]} />
  ),
  'merchant points': () => <PosClubTemplate {...frame} data={{ userPointList: [{ value: 75, title: 'این ماه' }] }} />,
  'loan invitation': () => <LoanWidgetLayout data={{}} />,
  'failed loan request': () => <LoanWidgetLayout data={{ item: rejected }} />,
};
