import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyScreen, ErrorWidgetContainer } from '@/components';
import { BPMS_TYPES } from '@/core/constants/services';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useLoad } from '@/core/hooks/useLoad';
import { replace } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { BpmsApi } from '../api';
import { BPMSLayout } from '../BPMSLayout';
import type { ProductInfo, ServiceRequest } from '../requestTypes';
import { noteSeen } from '../step/filings';
import { BPMSRequests } from './BPMSRequests';
import { ProductPager } from './ProductPager';

const getServices = async () => recordsIn((await BpmsApi.getBPMSServices()).data);

/** The products that can be requested, and the customer's earlier requests. */
export const BPMS = ({ route }: ScreenProps<'bpms'>) => {
  const { id = BPMS_TYPES.LOAN.id, type = BPMS_TYPES.LOAN.type } = route.params ?? {};
  const service = useLoad(getServices).data?.find(({ key }) => key === type);
  const {
    data: requests,
    loading,
    failed,
    reload,
  } = useCurrent(useCallback(async () => recordsIn((await BpmsApi.getBPMSRequests({ key: type })).data.data), [type]));

  useEffect(() => {
    if (requests) noteSeen(id);
  }, [id, requests]);

  const openForm = (info?: ProductInfo | null, data?: ServiceRequest) =>
    replace(ROUTE_NAMES.bpmsForm, { type, id, steps: service?.steps, info, data });

  return (
    <BPMSLayout title="درخواست تسهیلات" hasBack contentStyle={styles.page}>
      <ProductPager onSubmitButton={openForm} />
      <View style={styles.requests}>
        {failed && !loading ? (
          <ErrorWidgetContainer missing="فهرست درخواست‌های شما" getData={reload} />
        ) : (
          <BPMSRequests
            requests={requests ?? []}
            service={service}
            loading={loading}
            onOpen={(request) => openForm(request.loan?.config?.info, request)}
          />
        )}
        {!loading && !failed && requests?.length === 0 && (
          <EmptyScreen hasLottie={false} source={Images.emptyLoan} message="درخواست فعالی وجود ندارد." />
        )}
      </View>
    </BPMSLayout>
  );
};

const styles = StyleSheet.create({
  page: { padding: 0 },
  requests: { flexGrow: 1, padding: SPACE_AROUND.medium },
});
