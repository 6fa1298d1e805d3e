/*
 * Lists the contracts of the loan named in the route. `useLoad` runs the request and reports its
 * state, from which `body` chooses an error with a retry, an empty screen, or the cards of
 * `FileCardLoan`, where a contract is opened.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyScreen, ErrorWidgetContainer, GeneralInfoBox } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { BpmsApi } from '../api';
import { BPMSLayout } from '../BPMSLayout';
import { FileCardLoan } from './FileCardLoan';

export const Contracts = ({ route }: ScreenProps<'contracts'>) => {
  const { loanId } = route.params;
  // The function stays the same between renders until `loanId` changes.
  const load = useCallback(
    async () => recordsIn((await BpmsApi.getCustomerFacilityContract({ loanId })).data),
    [loanId],
  );
  const { data: files = [], loading, failed, reload } = useLoad(load);

  const body = () => {
    // Tested before the length: after a failure `files` falls back to `[]`, which would otherwise
    // claim that the loan has no contracts.
    if (failed) return <ErrorWidgetContainer missing="فهرست قراردادها" getData={reload} />;
    if (!files.length)
      return <EmptyScreen source={Images.emptyList} hasLottie={false} message="قراردادی برای نمایش وجود ندارد." />;
    return (
      <>
        <GeneralInfoBox
          message="از این بخش می‌توانید قراردادهای مربوط به تسهیلات گرفته شده خود را مشاهده نمایید."
          style={styles.info}
        />
        <FileCardLoan files={files} loanId={loanId} labelName="فایل قراردادها" buttonLabel="اشتراک گذاری" />
      </>
    );
  };

  // While loading, `files` is `[]` too, so `body` waits for the end of it.
  return (
    <BPMSLayout title="قراردادها" hasBack loading={loading}>
      {!loading && body()}
    </BPMSLayout>
  );
};

const styles = StyleSheet.create({
  info: { marginTop: SPACE_AROUND.large },
});
