/*
 * Shows the customer's wallets as cards, or a message when there are none, reloading through the
 * shared CardsPage and useCurrent.
 */
import { useCurrent } from '@/core/hooks/useCurrent';
import { recordsIn } from '@/core/util/records';
import { DigitalRialApi } from '../api';
import { CardsPage, EmptyList } from '../CardsPage';
import { useCloseCreation } from '../create/useCreation';
import { WalletCard } from './WalletCard';

/**
 * Defined outside the component so that useCurrent receives the same function on each render.
 */
const loadWallets = async () => recordsIn((await DigitalRialApi.getDigitalRialWallet()).data);

export const DigitalWalletList = () => {
  useCloseCreation();
  return (
    <CardsPage
      title="کیف پول‌های من"
      list={useCurrent(loadWallets)}
      renderCard={(wallet) => <WalletCard wallet={wallet} />}
      empty={<EmptyList message="تراکشنی برای این دوره ثبت نشده است." />}
    />
  );
};
