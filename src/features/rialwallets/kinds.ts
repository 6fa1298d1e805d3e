/*
 * Maps the wallet type and state strings to the texts, icons, pictures and colours that the
 * screens show. Both lookups compare the string with the entries' own id or key and fall back to
 * DEFAULT, so null or an unfamiliar value still gives a complete entry.
 */
import type { ImageSourcePropType } from 'react-native';
import { Images } from '@/theme/images';

const PERSONAL = { icon: 'Profile', text: 'عادی', desc: 'کیف پول عادی', image: Images.rialDigitalCustomer } as const;

export const WALLET_TYPE = {
  CUSTOMER: { id: 'CUSTOMER', ...PERSONAL },
  BUSINESS: { id: 'BUSINESS', icon: 'Bag', text: 'تجاری', desc: 'کیف پول تجاری', image: Images.rialDigitalBusiness },
  DEFAULT: { id: 'DEFAULT', ...PERSONAL },
} as const;

/** An unknown type is shown as a personal wallet. */
export const walletKind = (walletType?: string | null) =>
  Object.values(WALLET_TYPE).find(({ id }) => id === walletType) ?? WALLET_TYPE.DEFAULT;

/**
 * DEFAULT has no picture here, which is why the record is Partial.
 */
const DEACTIVATED: Partial<Record<keyof typeof WALLET_TYPE, ImageSourcePropType>> = {
  CUSTOMER: Images.rialDigitalCustomerDeactivate,
  BUSINESS: Images.rialDigitalBusinessDeactivate,
};

/**
 * A banned BUSINESS wallet gets its deactivated picture, while state BAN with an unknown type
 * gives undefined, so callers must accept a missing picture.
 */
export function chooseImage(state?: string | null, walletType?: string | null): ImageSourcePropType | undefined {
  const { id, image } = walletKind(walletType);
  return state === 'BAN' ? DEACTIVATED[id] : image;
}

export const WALLET_STATE = {
  NORMAL: { key: 'NORMAL', label: 'فعال', color: 'GREEN' },
  DEFAULT: { key: 'DEFAULT', label: 'نامشخص', color: 'GRAY' },
  /** Deactivated by the customer, who can activate it again. */
  BAN: { key: 'BAN', label: ' غیرفعال', color: 'RED' },
  /** Closed. */
  INACTIVE: { key: 'INACTIVE', label: 'حذف شده', color: 'YELLOW' },
} as const;

export const walletState = (state?: string | null) =>
  Object.values(WALLET_STATE).find(({ key }) => key === state) ?? WALLET_STATE.DEFAULT;

export const RIAL_DIGITAL_TYPES = { TRANSFER: 'transfer', WITHDRAW: 'withdraw', DEPOSIT: 'deposit' } as const;

/**
 * Derived from the values above: 'transfer' | 'withdraw' | 'deposit'.
 */
export type MoveKind = (typeof RIAL_DIGITAL_TYPES)[keyof typeof RIAL_DIGITAL_TYPES];
