/*
 * Loads the customer's bounced cheques and lists them as cards. All cards share one sheet: a press
 * stores the cheque in state and presents the sheet, which draws its header and rows from that
 * state. A press on a row copies one of the cheque's numbers. An empty list and a failed load each
 * have their own display, the latter with a retry.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  ChequeLayout,
  DataList,
  DetailHeader,
  EmptyScreen,
  ErrorWidgetContainer,
  MoneyUnit,
  NewModalSheet,
  type SheetHandle,
} from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { copyToClipBoardWithRawValue } from '@/core/util/clipboard';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { ChequeApi } from '../api';
import type { BouncedChequeRecord } from '../records';
import { BouncedCard, shortDay } from './BouncedCard';

/**
 * Defined outside the component, so that useLoad gets the same function on each render.
 */
const loadCheques = async () => recordsIn((await ChequeApi.bouncedCheques()).data.cheques);

/**
 * The subtitle is both shown and copied, so it has to stay the bare number. Before a cheque is
 * selected both numbers are undefined, and `??` keeps that word out of the rows.
 */
const copyRows = ({ serial, idCheque }: BouncedChequeRecord) => [
  { title: 'کپی سریال چک', subtitle: String(serial ?? ''), icon: 'Copy', copied: 'سریال چک کپی شد.' },
  { title: 'کپی شناسه چک', subtitle: String(idCheque ?? ''), icon: 'Copy', copied: 'شناسه چک کپی شد.' },
];

export const BouncedCheque = ({ route }: ScreenProps<'bouncedCheque'>) => {
  const { data: cheques, loading, failed, reload } = useLoad(loadCheques);
  // An empty record instead of null, because the sheet's content is built from the first render on
  // and reads these fields without a check.
  const [selected, setSelected] = useState<BouncedChequeRecord>({});
  const sheet = useRef<SheetHandle>(null);

  const select = (cheque: BouncedChequeRecord) => {
    setSelected(cheque);
    sheet.current?.present();
  };

  // While there is no list, neither cards nor the empty screen appear, since undefined === 0 is
  // false. An index will do as key because BouncedCard has no state that could move to another
  // cheque. The error waits until loading ends, so it doesn't show during a retry.
  return (
    <ChequeLayout
      title={route.params.service.title}
      hasBack
      hasCancel={false}
      layoutLoading={loading}
      contentStyle={styles.cards}
    >
      {cheques?.map((cheque, index) => (
        <BouncedCard key={index} cheque={cheque} onPress={() => select(cheque)} />
      ))}
      {cheques?.length === 0 && (
        <EmptyScreen
          hasLottie={false}
          source={Images.emptyList}
          width={150}
          height={150}
          message="چک برگشتی برای شما وجود ندارد."
          style={styles.empty}
        />
      )}
      {failed && !loading && <ErrorWidgetContainer missing="فهرست چک‌های برگشتی" getData={() => void reload()} />}

      <NewModalSheet
        ref={sheet}
        accessibilityLabel="چک برگشتی"
        snapPoints={['35%']}
        index={0}
        indicator={false}
        scrollable
        contentContainerStyle={Common.contentContainer}
        headerComponent={
          <DetailHeader
            titleComp={selected.amount ? <MoneyUnit money={selected.amount} moneyColor={Colors.primary} /> : null}
            subtitle={shortDay(selected.deadlineDateTimeStamp)}
          />
        }
      >
        <DataList
          data={copyRows(selected)}
          dividerColor={Colors.shadow}
          onPress={({ subtitle, copied }) => copyToClipBoardWithRawValue(subtitle, copied)}
        />
      </NewModalSheet>
    </ChequeLayout>
  );
};

const styles = StyleSheet.create({
  cards: { gap: SPACE_AROUND.medium },
  empty: { marginTop: 2 * SPACE_AROUND.xLarge },
});
