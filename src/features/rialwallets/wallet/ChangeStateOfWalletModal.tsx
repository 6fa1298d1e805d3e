/*
 * Asks for confirmation and then changes the state of a wallet, for example to ban or reactivate
 * it. `change` selects the texts and the target state from one table, so the sheet always
 * describes the change that it sends. After success the widgets are refreshed, the sheet closes, a
 * message appears and the parent is told.
 */
import { StyleSheet } from 'react-native';
import { ButtonSheet, CustomText, Svg, type SheetRef } from '@/components';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { SPACE_AROUND } from '@/theme/sizes';
import { WALLET_ACTION_TITLES, type StateChange } from '../actionTitles';
import { DigitalRialApi } from '../api';
import type { Wallet } from '../types';

interface Props {
  sheet: SheetRef;
  wallet: Wallet;
  change: StateChange;
  onChanged: () => void;
}

export const ChangeStateOfWalletModal = ({ sheet, wallet, change, onChanged }: Props) => {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  const { state, modalTitle, desc, submitButton, toastMessage } = WALLET_ACTION_TITLES(wallet)[change];

  const [changeStatus, isChanging] = useLockedRequest(async () => {
    // If the request fails, nothing below runs: the sheet isn't dismissed and `onChanged` isn't
    // called.
    await DigitalRialApi.changeStatusRialDigital({ state, walletID: wallet.walletID });
    // Comes before the mounted check, because the wallet has changed even if the customer has left
    // the page meanwhile.
    dispatch(refreshWidgets());
    // The remaining steps concern only the open page. Without this check `onChanged` could
    // navigate after the page is gone.
    if (!isMounted.current) return;
    sheet.current?.dismiss();
    showToast('', toastMessage, 'info');
    // Comes last because the parent may leave the page here, which unmounts this sheet.
    onChanged();
  });

  return (
    <ButtonSheet
      sheet={sheet}
      title={modalTitle}
      height={430}
      final
      buttonLabel={submitButton}
      onButtonPress={changeStatus}
      busy={isChanging}
      stays
    >
      <Svg name="Warning" size={56} style={styles.icon} />
      <CustomText textMessage={desc} centred />
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginTop: SPACE_AROUND.xSmall },
});
