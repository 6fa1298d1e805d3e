import { useEffect } from 'react';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import * as cardaccounts from '@/features/cardaccounts/routes';
import * as depositaccounts from '@/features/depositaccounts/routes';
import * as extraservices from '@/features/extraservices/routes';
import * as moneytransfer from '@/features/moneytransfer/routes';
import * as payments from '@/features/payments/routes';
import { AuthenticationModal } from '@/features/signin';
import { prepareFonts } from '@/platform/fonts';
import { IranSans, VazirFont } from '@/theme/fonts';

/** For this long after Home has opened, the connection is left to Home's own data. */
const HOME_FIRST_MS = 1000;

/**
 * Loads what most customers open next, while they look at Home. The code that all later screens share comes with it,
 * so any other screen then needs only its feature's file.
 */
export const usePreparedScreens = () =>
  useEffect(() => {
    const timer = setTimeout(() => {
      // The lock covers everything at once, and would stay empty while its code is on the way.
      void AuthenticationModal.prepare();
      void depositaccounts.screens[ROUTE_NAMES.depositDetail].prepare().then(() => {
        void moneytransfer.tabs.Transfer.prepare();
        void extraservices.tabs.Others.prepare();
        void payments.tabs.Wallet.prepare();
        void cardaccounts.tabs.Cards.prepare();
        prepareFonts([VazirFont.bold, IranSans.bold, IranSans.thin]);
      });
    }, HOME_FIRST_MS);
    return () => clearTimeout(timer);
  }, []);
