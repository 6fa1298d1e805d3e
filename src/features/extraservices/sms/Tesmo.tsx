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

/**
 * Only one error code says that the customer has never had a package. After any other failure they might buy a second
 * one.
 */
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
  // After a purchase whose answer was lost, no error is shown here: "Try again later" would contradict the warning that
  // the package may have been bought.
  const { data, loading, failed, reload } = useLoad(route.params?.inDoubt ? inquireQuietly : inquire);
  useCloseBeneath(SERVICE_PAGES);
  const [hasAgreed, setAgreed] = useState(false);

  // Only while focused, since `replace` closes whichever screen is in front.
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
      {hasFailed ? <ErrorWidgetContainer missing="وضعیت سرویس پیامک" getData={() => void reload()} /> : <Loading />}
    </PaymentLayout>
  );
};

/** The first page of the SMS service. It shows the rules, the purchase form or, if a package is active, the numbers. */
export const Tesmo = (screen: ScreenProps<'tesmo'>) => {
  const { route, navigation } = screen;
  // This page is often replaced at once by that of the numbers, which has the same title bar.
  useEffect(() => navigation.setOptions({ animation: 'none' }), [navigation]);
  return route.params?.reCharge ? <TesmoPurchaseForm /> : <Inquiry {...screen} />;
};
