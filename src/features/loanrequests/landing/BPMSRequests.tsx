import { StyleSheet, View } from 'react-native';
import { Bar, FlatList, FlatListHeader, GreenTitle, LocalTag, Press, Svg } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { requestStatusLook } from '../requestStatus';
import type { BpmsService, ServiceRequest } from '../requestTypes';

const RequestRow = ({ item }: { item: ServiceRequest & { open: () => void } }) => {
  const { id, title, loan, status, createdDate, currentStep, open } = item;
  const { icon, color } = requestStatusLook(status);
  const number = id ? ` - ${id}` : '';
  return (
    <Press onPress={open} style={styles.row}>
      <View style={styles.texts}>
        <GreenTitle
          title={haveEllipsizeEffect(loan?.title || title || '', 40 - number.length) + number}
          titleColor={Colors.dark}
          subtitle={miladitoShamsi(createdDate, 'dddd jD jMMMM jYYYY')}
          icon={icon}
          textStyle={styles.texts}
        />
        {!!currentStep?.title && (
          <LocalTag label={currentStep.title} color={color} fontSize={FontSize.xxSmall} style={styles.step} />
        )}
      </View>
      <Svg name="ArrowLeft" size={20} color={Colors.lightDark} />
    </Press>
  );
};

const RequestSkeleton = () => (
  <View style={styles.row}>
    <Bar width={30} height={30} radius={8} />
    <View style={styles.bars}>
      <Bar width={160} height={12} />
      <Bar width={100} height={12} />
    </View>
  </View>
);

interface Props {
  requests: readonly ServiceRequest[];
  service?: BpmsService;
  loading: boolean;
  onOpen: (request: ServiceRequest) => void;
}

export const BPMSRequests = ({ requests, service, loading, onOpen }: Props) => {
  const header = <FlatListHeader title={`درخواست‌های ${service?.title || 'من'}`} />;
  if (loading) return <FlatList.CommonList data={[{}]} itemTemplate={RequestSkeleton} ListHeaderComponent={header} />;
  const rows = requests.map((request) => ({ ...request, open: () => onOpen(request) }));
  return <FlatList.CommonList data={rows} itemTemplate={RequestRow} ListHeaderComponent={header} />;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall, paddingEnd: INNER_CARD_SPACE.large },
  texts: { flex: 1 },
  step: { alignSelf: 'flex-end' },
  bars: { gap: INNER_CARD_SPACE.xSmall },
});
