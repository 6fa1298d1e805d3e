import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import {
  DataList,
  DetailHeader,
  NewModalSheet,
  TourGuideAuxiliary,
  TourGuideElements,
  type SheetHandle,
} from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

const { moreOptions: tour } = TourGuideElements.listOfFacilities;

interface Props {
  sheet: RefObject<SheetHandle | null>;
  canSettle: boolean;
  onContracts: () => void;
  onSettle: () => void;
}

export const MoreOptions = ({ sheet, canSettle, onContracts, onSettle }: Props) => (
  <NewModalSheet
    ref={sheet}
    index={0}
    snapPoints={['30%']}
    indicator={false}
    scrollable
    contentContainerStyle={styles.content}
    headerComponent={<DetailHeader title="سایر موارد" onClose={() => sheet.current?.dismiss()} />}
  >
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
          method: onSettle,
        },
      ]}
    />
  </NewModalSheet>
);

const styles = StyleSheet.create({
  content: { paddingVertical: SPACE_AROUND.xSmall },
});
