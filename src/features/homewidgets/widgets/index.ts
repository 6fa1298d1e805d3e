import type { ComponentType } from 'react';
import { WIDGETS_TYPES, type WidgetType } from '@/core/constants/widgets';
import type { ByWidgetType } from '@/core/types/widget';
import { TavoroTransactionsWidget } from './apptransactions/TavoroTransactionsWidget';
import { CardWidget } from './card/CardWidget';
import { ClubWidget } from './club/ClubWidget';
import { DepositWidget } from './deposit/DepositWidget';
import { DigitalRialWalletWidget } from './digitalrial/DigitalRialWalletWidget';
import { GiftWidget } from './gift/GiftWidget';
import { GoalWidget } from './goal/GoalWidget';
import { Kuknos } from './kuknos/Kuknos';
import { LoanWidget } from './loan/LoanWidget';
import { MirvoCard } from './mirvocard/MirvoCard';
import { PosClub } from './posclub/PosClub';
import { ReportWidget } from './report/ReportWidget';
import { ShortcutWidget } from './shortcut/ShortcutWidget';
import { StaticWidget } from './static/StaticWidget';
import { TerminalsWidget } from './terminals/TerminalsWidget';
import { TopAccount } from './topaccount/TopAccount';
import { TransactionWidget } from './transaction/TransactionWidget';

/** The component that Home renders for each type of widget. */
export const WIDGETS_TEMPLATE: Readonly<ByWidgetType<ComponentType>> = {
  [WIDGETS_TYPES.APP_TRANSACTIONS]: TavoroTransactionsWidget,
  [WIDGETS_TYPES.CARD]: CardWidget,
  [WIDGETS_TYPES.CLUB]: ClubWidget,
  [WIDGETS_TYPES.DEPOSIT]: DepositWidget,
  [WIDGETS_TYPES.DIGITAL_PRESENT]: GiftWidget,
  [WIDGETS_TYPES.DIGITAL_RIAL]: DigitalRialWalletWidget,
  [WIDGETS_TYPES.GOAL]: GoalWidget,
  [WIDGETS_TYPES.KUKNOS_WALLET]: Kuknos,
  [WIDGETS_TYPES.LOAN]: LoanWidget,
  [WIDGETS_TYPES.MIRVO_CARD]: MirvoCard,
  [WIDGETS_TYPES.POS_CLUB]: PosClub,
  [WIDGETS_TYPES.REPORT]: ReportWidget,
  [WIDGETS_TYPES.SHORTCUT]: ShortcutWidget,
  [WIDGETS_TYPES.STATIC]: StaticWidget,
  [WIDGETS_TYPES.TERMINALS]: TerminalsWidget,
  [WIDGETS_TYPES.TOP_ACCOUNT]: TopAccount,
  [WIDGETS_TYPES.TRANSACTION]: TransactionWidget,
} satisfies Record<WidgetType, ComponentType>;
