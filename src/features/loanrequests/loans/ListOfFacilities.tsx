import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyScreen, ErrorWidgetContainer, PageTabs, type SheetHandle } from '@/components';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { BPMSLayout } from '../BPMSLayout';
import type { Loan } from '../loanTypes';
import { FacilityDetail } from './FacilityDetail';
import { FacilityItem } from './FacilityItem';
import { isGuaranteed, titleOf } from './loan';
import { useLoans } from './useLoans';

const TABS = [
  { key: 'myFacility', title: 'تسهیلات خودم' },
  { key: 'guarantee', title: 'تسهیلاتی که ضامن شدم' },
];

export const ListOfFacilities = () => {
  const { loans, loading, failed, reload, loanSettlementRequest } = useLoans();
  const [tab, setTab] = useState(0);
  const [selected, setSelected] = useState<Loan>();
  const detail = useRef<SheetHandle>(null);
  const facilities = loans.filter((loan) => isGuaranteed(loan) === (TABS[tab]?.key === 'guarantee'));

  const showDetail = (loan: Loan) => {
    setSelected(loan);
    detail.current?.present();
  };

  const list = () => {
    // After a failure the old loans aren't shown: their amounts may be from before a payment.
    if (failed) return !loading && <ErrorWidgetContainer missing="فهرست تسهیلات" getData={reload} />;
    if (facilities.length)
      return facilities.map((loan) => <FacilityItem key={loan.loanId} facility={loan} showDetail={showDetail} />);
    return (
      !loading && <EmptyScreen source={Images.emptyList} hasLottie={false} message="تسهیلاتی برای نمایش وجود ندارد." />
    );
  };

  return (
    <BPMSLayout title="لیست تسهیلات" hasBack loading={loading} contentStyle={styles.content}>
      <PageTabs tabs={TABS} index={tab} onIndexChange={setTab} style={styles.tabs} />
      {list()}
      <FacilityDetail
        sheet={detail}
        title={selected && titleOf(selected)}
        loan={loans.find(({ loanId }) => loanId === selected?.loanId)}
        loading={loading}
        reload={reload}
        onSettle={(loan) => void loanSettlementRequest(loan)}
      />
    </BPMSLayout>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium },
  tabs: { marginTop: -SPACE_AROUND.medium, marginHorizontal: -SPACE_AROUND.medium },
});
