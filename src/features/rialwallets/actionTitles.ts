import { RIAL_DIGITAL_TYPES, WALLET_STATE, type MoveKind } from './kinds';
import type { Wallet } from './types';

export interface MoveTitles {
  key: MoveKind;
  modalTitle: string;
  submitTitle: string;
  desc?: string;
  /** Whether the form has a deposit field, which is then required. */
  activeDeposit: boolean;
  depositTitle?: string;
  modalSubtitle?: string;
  /** The label of the field for the receiver's wallet. Without it there is no such field. */
  receiverIdTitle?: string;
}

export type StateChange = 'ban' | 'inactive' | 'active';

interface StateTitles {
  state: keyof typeof WALLET_STATE;
  modalTitle: string;
  desc: string;
  submitButton?: string;
  toastMessage: string;
}

/** The titles and labels in the sheets of this wallet. */
export const WALLET_ACTION_TITLES = ({
  walletID,
  walletType,
  accountNumber,
}: Wallet): Record<MoveKind, MoveTitles> & Record<StateChange, StateTitles> => ({
  transfer: {
    key: RIAL_DIGITAL_TYPES.TRANSFER,
    modalTitle: 'انتقال ریال دیجیتال (به کیف پول دیگران)',
    receiverIdTitle: 'شناسه کیف دیگران',
    submitTitle: 'تایید و انتقال',
    activeDeposit: false,
  },
  withdraw: {
    key: RIAL_DIGITAL_TYPES.WITHDRAW,
    modalTitle: 'برداشت ریال دیجیتال (انتقال ریال از کیف پول به سپرده)',
    depositTitle: 'سپرده مقصد',
    submitTitle: 'تایید و برداشت',
    activeDeposit: walletType === 'CUSTOMER',
    desc:
      walletType === 'CUSTOMER'
        ? ''
        : `مبلغ برداشتی از کیف پول به سپرده با شماره ${accountNumber || 'نامشخص'} واریز می‌شود.`,
    modalSubtitle: 'جهت انتقال ریال از کیف پول به سپرده',
  },
  deposit: {
    key: RIAL_DIGITAL_TYPES.DEPOSIT,
    modalTitle: 'واریز ریال دیجیتال (انتقال ریال از سپرده به کیف پول)',
    depositTitle: 'سپرده مبدأ',
    submitTitle: 'تایید و واریز',
    activeDeposit: true,
    modalSubtitle: 'جهت افزایش موجودی کیف ریال دیجیتال',
  },
  ban: {
    state: WALLET_STATE.BAN.key,
    modalTitle: 'غیرفعال‌سازی کیف پول',
    desc: `آیا می‌خواهید کیف پول خود را با شناسه ${walletID} غیرفعال کنید؟`,
    submitButton: 'غیرفعال‌سازی',
    toastMessage: 'کیف پول شما با موفقیت غیرفعال شد.',
  },
  inactive: {
    state: WALLET_STATE.INACTIVE.key,
    modalTitle: 'بستن کیف',
    desc: `پس از تایید، کیف پول با شناسه‌ی ${walletID} بسته می‌گردد.`,
    toastMessage: 'کیف ریال دیجیتال شما با موفقیت بسته شد.',
  },
  active: {
    state: WALLET_STATE.NORMAL.key,
    modalTitle: 'فعال‌سازی کیف پول',
    desc: `در صورت فعال‌سازی کیف پول با آدرس ${walletID}، می‌توانید تراکنش‌های مالی خود را سریع و امن انجام دهید. `,
    submitButton: 'فعال‌سازی',
    toastMessage: 'کیف پول شما با موفقیت فعال شد.',
  },
});
