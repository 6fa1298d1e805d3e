/*
 * Declares the parameters of this feature's routes and maps each route name to a screen. The
 * declaration is used only by the type checker, while `screens` is the value that exists at run
 * time. The screens are named by strings and come from `./entry` through a dynamic import.
 */
import { lazyEntry } from '@/core/navigation/lazyEntry';
import { ROUTE_NAMES, type BuiltScreens } from '@/core/navigation/routeNames';
import type { RialWalletLimits } from '@/core/types/config';
import type { TerminalDetail } from './create/business';
import type { QrPicture } from './types';

/**
 * Merges into the interface of the core module, so that `ScreenProps<'shareQr'>` and the like know
 * the parameters without the core importing this feature.
 */
declare module '@/core/navigation/routeNames' {
  interface ScreenParams {
    digitalRialPurchaseQr: { walletId: string; walletSize?: RialWalletLimits | null };
    digitalRialPurchasesList: { terminalNumber: string };
    digitalRialWallet: { walletID: string };
    digitalRialWalletBusinessRegister: { terminalDetails: TerminalDetail[] };
    digitalRialWalletRegister: undefined;
    digitalRialWalletTermsOfService: undefined;
    digitalRialWalletTransactions: { walletID: string };
    digitalWalletList: undefined;
    /**
     * The union with `undefined` allows opening the page with no parameters at all, so the screen
     * must cope with that.
     */
    shareQr: { qr?: QrPicture | null; walletType?: string } | undefined;
    terminals: undefined;
  }
}

/**
 * `import()` runs only when this function is called, so listing the screens below doesn't load
 * their code.
 */
const screen = lazyEntry(() => import('./entry'));

/**
 * `satisfies` checks the map against `BuiltScreens` but keeps its exact type, including which
 * routes it contains.
 */
export const screens = {
  [ROUTE_NAMES.digitalRialPurchaseQr]: screen('DigitalRialPurchaseQR'),
  [ROUTE_NAMES.digitalRialPurchasesList]: screen('DigitalRialPurchasesList'),
  [ROUTE_NAMES.digitalRialWallet]: screen('DigitalRialWallet'),
  [ROUTE_NAMES.digitalRialWalletBusinessRegister]: screen('DigitalRialWalletRegisterBusiness'),
  [ROUTE_NAMES.digitalRialWalletRegister]: screen('DigitalSelectWalletRegister'),
  [ROUTE_NAMES.digitalRialWalletTermsOfService]: screen('DigitalRialWalletTermsOfService'),
  [ROUTE_NAMES.digitalRialWalletTransactions]: screen('DigitalRialWalletTransactions'),
  [ROUTE_NAMES.digitalWalletList]: screen('DigitalWalletList'),
  [ROUTE_NAMES.shareQr]: screen('ShareQr'),
  [ROUTE_NAMES.terminals]: screen('Terminals'),
} satisfies BuiltScreens;
