import { StyleSheet, View } from 'react-native';
import { ChequeLayout, CustomText, ErrorWidgetContainer, FlatList, Press, ServerIcon, Svg } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { ChequeApi } from '../api';
import type { ChequeMethod, ChequeSetting } from '../records';
import { mainMethods } from './methods';

const LONGEST_TITLE = 29;

const loadMenu = async () => {
  const setting = (await ChequeApi.chequeSetting()).data;
  return mainMethods(setting).map((service) => ({ id: service.id, service, setting }));
};

const MethodRow = ({ item: { service, setting } }: { item: { service: ChequeMethod; setting: ChequeSetting } }) => {
  const { key, title, description, logo, enabled } = service;
  const route = key === 'BOUNCED_CHEQUES' ? ROUTE_NAMES.bouncedCheque : ROUTE_NAMES.chequeInquiry;
  const color = enabled ? Colors.dark : Colors.shadow;
  return (
    <Press onPress={() => navigate(route, { service, setting })} disabled={!enabled} style={styles.row}>
      {logo?.mimeType === 'image/svg+xml' ? (
        <ServerIcon value={logo} size={24} />
      ) : (
        <ServerIcon value={logo?.data} size={24} color={enabled ? Colors.primary : Colors.shadow} />
      )}
      <View style={styles.words}>
        <CustomText textMessage={haveEllipsizeEffect(title, LONGEST_TITLE)} color={color} />
        {description ? <CustomText {...SmallPrint} textMessage={description} color={Colors.lightDark} /> : null}
      </View>
      <Svg name="ArrowLeft" size={20} color={color} />
    </Press>
  );
};

/** What the bank lets its customers do with cheques. Every operation leads back here at its end. */
export const Cheque = () => {
  const { data: rows, loading, failed, reload } = useLoad(loadMenu);
  return (
    <ChequeLayout title="سامانه صیاد(پیچک)" hasBack hasCancel={false} layoutLoading={loading}>
      <FlatList.CommonList data={rows} itemTemplate={MethodRow} left={0} />
      {failed && !loading && <ErrorWidgetContainer missing="خدمات چک" getData={() => void reload()} />}
    </ChequeLayout>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium, paddingEnd: INNER_CARD_SPACE.large },
  words: { flex: 1 },
});
