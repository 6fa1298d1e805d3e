import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useOwnAccount } from '@/core/hooks/useOwnAccount';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { mayBeDone } from '@/core/util/permissions';
import { BlockAmount } from '../blocks/BlockAmount';
import { NO_WITHDRAWAL_RIGHT } from '../WithdrawalNotice';
import { BlockDetails } from './BlockDetails';
import { CloseDeposit, type CloseDepositHandle } from './CloseDeposit';
import { DepositDetailsTemplate } from './DepositDetailsTemplate';
import { DepositFreezing } from './DepositFreezing';
import { MoreActions } from './MoreActions';
import { closingStep, handleActionsBasedOnStatus } from './rules';
import type { LoadedDeposit } from './useDepositDetail';
import { useShake } from './useShake';

const RELEASE_FIRST = 'برای بستن سپرده لازم است ابتدا مسدودی مبالغ را رفع کنید.';

/**
 * The actions on the page of a deposit that has been loaded, and their sheets, which stay open while it is loaded
 * again.
 */
export const DepositDetailsContainer = (loaded: LoadedDeposit) => {
  const { deposit, isCurrent, refresh } = loaded;
  const permissions = useAppSelector((state) => state.user.permissions);
  const mayBlock = mayBeDone(PERMISSION_KEYS.CHANGE_BLOCK_MODIFICATION_STATE_FOR_ACCOUNT, permissions);
  const hasNotice = !deposit.canBeWithDrawable || mayBeDone(PERMISSION_KEYS.UPDATE_ACCOUNT_CONDITIONS, permissions);
  const { transferFrom, transferTo, share } = useOwnAccount(deposit);
  const { offset, startShake } = useShake();
  const [balanceMessage, setBalanceMessage] = useState<string>();
  const more = useRef<SheetHandle>(null);
  const balances = useRef<SheetHandle>(null);
  const block = useRef<SheetHandle>(null);
  const dormancy = useRef<SheetHandle>(null);
  const closing = useRef<CloseDepositHandle>(null);

  const openBalanceDetails = (message?: string) => {
    setBalanceMessage(message);
    balances.current?.present();
  };
  const openBlockAmount = () => block.current?.present();

  const withdraw = () => {
    if (deposit.withdrawable) transferFrom();
    else if (hasNotice && startShake) startShake();
    else showToast('عدم دسترسی', NO_WITHDRAWAL_RIGHT);
  };

  const close = () => {
    const step = closingStep(deposit);
    if (step === 'refuse') showToast('عدم دسترسی', 'امکان بستن این سپرده وجود ندارد.');
    else if (step !== 'releaseBlocks') closing.current?.[step]();
    else if (mayBlock) openBalanceDetails(RELEASE_FIRST);
    else showToast('خطا', RELEASE_FIRST);
  };

  const { accountNumber } = deposit;
  return (
    <>
      {isCurrent && (
        <DepositDetailsTemplate
          deposit={deposit}
          hasNotice={hasNotice}
          shake={offset}
          onMorePress={() => more.current?.present()}
          onBalanceLongPress={() => openBalanceDetails()}
          onRefresh={refresh}
          menus={handleActionsBasedOnStatus(deposit, {
            balances: () => openBalanceDetails(),
            transferFrom: withdraw,
            transferTo,
            share,
            block: openBlockAmount,
            close,
            unfreeze: () => dormancy.current?.present(),
          })}
        />
      )}
      <MoreActions sheet={more} {...loaded} />
      {mayBlock && (
        <>
          <BlockDetails sheet={balances} {...loaded} message={balanceMessage} onBlockPress={openBlockAmount} />
          <BlockAmount
            sheet={block}
            accountNumber={accountNumber}
            balance={deposit.availableBalance}
            afterBlocking={() => openBalanceDetails()}
          />
        </>
      )}
      <DepositFreezing sheet={dormancy} accountNumber={accountNumber} />
      <CloseDeposit ref={closing} accountNumber={accountNumber} />
    </>
  );
};
