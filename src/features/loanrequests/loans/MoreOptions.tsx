import { StyleSheet } from 'react-native';
import { DataList, TitledSheet, TourGuideAuxiliary, TourGuideElements, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

const { moreOptions: tour } = TourGuideElements.listOfFacilities;

interface Props {
  sheet: SheetRef;
  canSettle: boolean;
  onContracts: () => void;
  onSettle: () => void;
}

export const MoreOptions = ({ sheet, canSettle, onContracts, onSettle }: Props) => (
  <TitledSheet ref={sheet} title="سایر موارد" snapPoints={['30%']} contentContainerStyle={styles.content}>
    <TourGuideAuxiliary tourKey={tour.tourKey} />
    <DataList
      tourKey={tour.tourKey}
      backgroundColor={Colors.light}
      data={[
        {
          id: 'contracts',
          title: 'قراردادها',
          permission: PERMISSION_KEYS.GET_LOAN_CONTRACTS,
          tourGuideElement: tour.contracts,
          method: onContracts,
        },
        {
          id: 'checkout',
          title: 'درخواست تسویه آنلاین تسهیلات',
          permission: PERMISSION_KEYS.REQUEST_LOAN_SETTLEMENT,
          tourGuideElement: tour.payOff,
          disable: !canSettle,
          final: true,
          method: onSettle,
        },
      ]}
    />
  </TitledSheet>
);

const styles = StyleSheet.create({
  content: { padding: 0, paddingVertical: SPACE_AROUND.xSmall },
});
