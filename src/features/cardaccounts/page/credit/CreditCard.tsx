import { useCallback } from 'react';
import { CustomText } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { CardsApi } from '../../api';
import { CardBar } from '../CardBar';
import { LoadFailed } from '../LoadFailed';
import type { LoadedCard } from '../useCardDetail';
import { CreditFigures, CreditSkeleton } from './CreditFigures';
import { generateHeaderDetails, invoiceOf } from './invoiceRows';
import { PeriodOfCreditCard } from './PeriodOfCreditCard';

const CURRENT_PERIOD = 0;

/** A credit card's page: the current period's figures above the list of all periods. */
export const CreditCard = (loaded: LoadedCard) => {
  const { card, isCurrent } = loaded;
  const { id } = card;
  const current = useCurrent(
    useCallback(async () => invoiceOf((await CardsApi.getCreditCardPeriodInvoices(id, CURRENT_PERIOD)).data), [id]),
  );
  const invoice = current.data;
  // Until then a space keeps the line free, so that the number above it doesn't move.
  const subtitle = invoice ? `صورتحساب تا تاریخ ${invoice.invoiceDate || 'نامشخص'}` : '\u00a0';
  const figures = invoice ? (
    <CreditFigures invoice={invoice}>
      {generateHeaderDetails(invoice).some(({ value }) => !value) && (
        <CustomText {...SmallPrint} textMessage="جزئیاتی برای نمایش وجود ندارد." color={Colors.lightDark} />
      )}
    </CreditFigures>
  ) : (
    <LoadFailed missing="صورتحساب" retry={current.reload} />
  );

  return (
    <>
      <CardBar {...loaded} subtitle={subtitle} />
      {isCurrent && (
        <>
          {current.loading ? <CreditSkeleton /> : figures}
          <PeriodOfCreditCard id={id} />
        </>
      )}
    </>
  );
};
