/*
 * Lists the successful purchases of one terminal and opens a refund sheet for the one pressed. The
 * list and the sheet share the chosen purchase, which is set just before the sheet is presented.
 */
import { useCallback, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { DigitalRialApi } from '../api';
import { CardsPage, EmptyList } from '../CardsPage';
import type { PurchaseRecord } from '../types';
import { Purchase } from './Purchase';
import { RefundPurchaseModal } from './RefundPurchaseModal';

const Purchases = ({ posSerial }: { posSerial: string }) => {
  // The loader's identity changes with posSerial alone, so other renders, such as choosing a
  // purchase, pass useCurrent the same function.
  const purchases = useCurrent(
    useCallback(async () => {
      const { data } = await DigitalRialApi.getDigitalRialPurchases({ page: 0, posSerial });
      return recordsIn(data.successPurchases);
    }, [posSerial]),
  );
  const sheet = useRef<SheetHandle>(null);
  // Undefined until the first press, although the refund modal is already mounted.
  const [chosen, setChosen] = useState<PurchaseRecord>();
  const choose = (purchase: PurchaseRecord) => {
    setChosen(purchase);
    sheet.current?.present();
  };

  return (
    <CardsPage
      title="لیست خریدهای موفق"
      list={purchases}
      renderCard={(item) => <Purchase item={item} onPress={choose} />}
      empty={<EmptyList message="خریدی ثبت نشده است." />}
    >
      <RefundPurchaseModal sheet={sheet} purchase={chosen} />
    </CardsPage>
  );
};

/**
 * The key remounts the list for another terminal, which discards the previously chosen purchase.
 */
export const DigitalRialPurchasesList = ({ route: { params } }: ScreenProps<'digitalRialPurchasesList'>) => (
  <Purchases key={params.terminalNumber} posSerial={params.terminalNumber} />
);
