import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ErrorWidgetContainer, Loading, PaymentLayout } from '@/components';
import { ERROR_CODE } from '@/core/constants/errors';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useLoad } from '@/core/hooks/useLoad';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { serverError } from '@/core/net/errors';
import { unreadableAnswer } from '@/core/net/failures';
import { quietly } from '@/core/net/quietly';
import { isSubscription, TesmoApi } from './api';
import { Rules } from './Rules';
import { hasExpired, SERVICE_PAGES, TITLE } from './subscription';
import { TesmoPurchaseForm } from './TesmoPurchaseForm';

/** Only the bank's own word makes a newcomer: after any other failure the customer might buy a second package. */
const inquire = async () => {
  try {
    const response = await TesmoApi.tesmoInquiry();
    const subscription = response.data;
    if (!isSubscription(subscription)) throw unreadableAnswer(response);
    return { step: hasExpired(subscription) ? 'expired' : 'active', subscription } as const;
  } catch (error) {
    if (serverError(error)?.code === ERROR_CODE.tesmoRequestNotFound) return { step: 'consent' } as const;
    throw error;
  }
};

const inquireQuietly = () => quietly(inquire);

const Inquiry = ({ route, navigation }: ScreenProps<'tesmo'>) => {
  // "Try again later" must not stand above the warning that the package may have been bought.
  const { data, loading, failed, reload } = useLoad(route.params?.inDoubt ? inquireQuietly : inquire);
  useCloseBeneath(SERVICE_PAGES);
  const [hasAgreed, setAgreed] = useState(false);

  // `replace` closes whichever screen is in front.
  useFocusEffect(
    useCallback(() => {
      if (data?.step === 'active')
        navigation.replace(ROUTE_NAMES.selectDepositToActiveTesmo, { deposit: data.subscription });
    }, [data, navigation]),
  );

  if (data?.step === 'expired' || hasAgreed) return <TesmoPurchaseForm expired={!hasAgreed} />;
  if (data?.step === 'consent') return <Rules onApproved={() => setAgreed(true)} />;
  const hasFailed = failed && !loading;
  return (
    <PaymentLayout title={TITLE} hasBack contentStyle={{ flexGrow: 1 }}>
      {hasFailed ? (
        <ErrorWidgetContainer text="وضعیت سرویس پیامک دریافت نشد" getData={() => void reload()} />
      ) : (
        <Loading />
      )}
    </PaymentLayout>
  );
};

/** The way into the SMS service: to its rules, its purchase form or, with a running package, its numbers. */
export const Tesmo = (screen: ScreenProps<'tesmo'>) => {
  const { route, navigation } = screen;
  // It often gives way at once to the numbers, under the same bar.
  useEffect(() => navigation.setOptions({ animation: 'none' }), [navigation]);
  return route.params?.reCharge ? <TesmoPurchaseForm /> : <Inquiry {...screen} />;
};
