/*
 * Offers the actions that fit a wallet's type and state, and hosts the sheets they open. A table
 * chosen by type is bound to handlers, which open a sheet, start the scanner, share text or
 * navigate. Moves and payments keep their state in `useMove` and `useMerchantPayment`, whose
 * results go to the sheets below the menu. A change of state passes through `ask`, which picks the
 * change before presenting its sheet.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bindActions, Button, HorizontalMenu, TourGuideElements, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { shareText } from '@/core/util/shareText';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { StateChange } from '../actionTitles';
import { MoveSheets } from '../move/MoveSheets';
import { useMove } from '../move/useMove';
import { QrCodePaymentDetailModal } from '../pay/QrCodePaymentDetailModal';
import { useMerchantPayment } from '../pay/useMerchantPayment';
import type { Wallet } from '../types';
import { DIGITAL_RIAL_WALLET_ACTIONS_BUSINESS, DIGITAL_RIAL_WALLET_ACTIONS_CUSTOMER } from './actionTables';
import { ChangeStateOfWalletModal } from './ChangeStateOfWalletModal';

interface Props {
  wallet: Wallet;
  /**
   * Hides the menu while the wallet is loaded again. The sheets stay mounted, since the payment may have been made in
   * one.
   */
  isHidden: boolean;
  /**
   * Called after the wallet's state has been changed, to close the page that shows the old state.
   */
  leave: () => void;
}

/** The wallet's menu, with the sheets and scanners that it opens. */
export const WalletActions = ({ wallet, isHidden, leave }: Props) => {
  const { walletID, walletType, state, qrImageDto, terminalNumber } = wallet;
  // Missing names are filtered out before joining, so a customer with only a last name gets no
  // leading space.
  const owner = useAppSelector(({ user }) => [user.firstName, user.lastName].filter(Boolean).join(' '));
  const siteName = useAppSelector(({ app }) => app.websiteUrl);
  const walletSize = useAppSelector(({ app }) => app.walletRialConfig);
  const move = useMove(wallet);
  const payment = useMerchantPayment(walletID);

  const stateSheet = useRef<SheetHandle>(null);
  // The sheet is rendered before anything is chosen and needs a valid change for its texts. `ask`
  // replaces this first value before the sheet is presented.
  const [change, setChange] = useState<StateChange>('ban');
  // One sheet serves all three changes. It is always mounted, so it can be presented in the same
  // step that sets the change.
  const ask = (wanted: StateChange) => {
    setChange(wanted);
    stateSheet.current?.present();
  };

  // Shares the wallet's number as text, unlike `shareQr`, which opens the page with the picture.
  const onShare = () =>
    void shareText({
      title: `شناسه کیف ${owner}: ${walletID}`,
      // The last line isn't given as the `url`, which iPhones would take for the address of a file.
      message: `آدرس کیف پول: ${walletID}\nدارنده کیف: ${owner}\n${siteName ?? ''}\nکپی آدرس کیف پول`,
      copied: 'آدرس کیف کپی شد.',
    });

  // Only the exact type "CUSTOMER" gets the customer's table; any other value, including null,
  // gets the business one. The choice also sets the columns of the menu: four for customers and
  // three otherwise.
  const table = walletType === 'CUSTOMER' ? DIGITAL_RIAL_WALLET_ACTIONS_CUSTOMER : DIGITAL_RIAL_WALLET_ACTIONS_BUSINESS;
  // One set of handlers serves both tables.
  const menus = bindActions(table, {
    deposit: () => move.open('deposit'),
    withdraw: () => move.open('withdraw'),
    transfer: () => move.open('transfer'),
    // Only starts the scanner. The payment sheet below works with the same `payment` object.
    pay: () => payment.setScanning(true),
    ban: () => ask('ban'),
    inactive: () => ask('inactive'),
    // Passes the picture that came with the wallet, so the page needs no request. If it is null,
    // that page shows its own message.
    shareQr: () => navigate(ROUTE_NAMES.shareQr, { qr: qrImageDto }),
    shareId: onShare,
    // The list of purchases is requested by terminal, not by wallet. Without a terminal number
    // there is nothing to ask for, so a message appears instead.
    purchases: () =>
      terminalNumber
        ? navigate(ROUTE_NAMES.digitalRialPurchasesList, { terminalNumber })
        : showToast('خریدها دریافت نشد', 'شماره پایانه این کیف پول مشخص نیست.'),
    // The limits come from the app's configuration and may be missing, which the page's parameters
    // allow.
    purchaseQr: () => navigate(ROUTE_NAMES.digitalRialPurchaseQr, { walletId: walletID, walletSize }),
  });

  // A banned wallet offers nothing but its reactivation. The three sheets stand outside the
  // condition, so hiding the menu doesn't unmount a sheet in use. The padding goes with the menu,
  // as it would otherwise leave an empty strip under the skeleton.
  return (
    <View style={!isHidden && styles.menu}>
      {isHidden ? null : state === 'BAN' ? (
        <Button buttonLabel="فعال‌سازی کیف" onSubmit={() => ask('active')} noShadow wrapperStyle={styles.activate} />
      ) : (
        <HorizontalMenu
          menus={menus}
          scrollView={false}
          dashDivider={false}
          columns={table === DIGITAL_RIAL_WALLET_ACTIONS_CUSTOMER ? 4 : 3}
          padding={2}
          color={Colors.primary}
          tourKey={TourGuideElements.rialDigital.rialHorizontalMenuContent.tourKey}
        />
      )}
      <ChangeStateOfWalletModal sheet={stateSheet} wallet={wallet} change={change} onChanged={leave} />
      <MoveSheets move={move} />
      <QrCodePaymentDetailModal payment={payment} />
    </View>
  );
};

const styles = StyleSheet.create({
  menu: { padding: SPACE_AROUND.xSmall },
  activate: { margin: SPACE_AROUND.xSmall },
});
