import { useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import {
  DepositList,
  EmptyWidgets,
  ErrorWidgetContainer,
  HotBar,
  SheetScrollView,
  TitledSheet,
  type SheetHandle,
} from '@/components';
import { useOverview } from '@/core/hooks/useOverview';
import { useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import type { ListPair } from '@/core/types/common';
import type { Contact } from '@/core/types/contact';
import type { Deposit } from '@/core/types/deposit';
import { countAccounts } from '@/core/util/countAccounts';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { isSameNumber, numberOfRecord, type SourceRecord } from '../account';
import { TransferApi } from '../api';
import { CardList } from './CardList';
import { Tab, type Segment } from './Tab';

interface Props {
  ref: Ref<SheetHandle>;
  selectedDestination: Contact | null;
  setSelectedSource: (source: SourceRecord) => void;
  closeModal: () => void;
}

interface RouteProps<Item> {
  /** Undefined while they are loading. */
  items?: ListPair<Item>;
  onPress: (source: Item) => void;
}

const loadSources = async () => (await TransferApi.getResource('ALL')).data;

function withoutDestination<Item extends SourceRecord>(pair: ListPair<Item> | undefined, destination: Contact | null) {
  const others = (items?: Item[]) =>
    recordsIn(items).filter((item) => !isSameNumber(numberOfRecord(item), destination?.number));
  return { favoriteItems: others(pair?.favoriteItems), otherItems: others(pair?.otherItems) };
}

const CardRoute = ({ items, onPress }: RouteProps<Card>) =>
  items && !countAccounts(items) ? (
    <EmptyWidgets imageSource={Images.emptyCard} emptyMessage="کارتی برای برداشت ندارید." />
  ) : (
    <CardList cards={items} onPress={onPress} />
  );

const DepositRoute = ({ items, onPress }: RouteProps<Deposit>) => {
  const warning = useAppSelector((state) => state.app.benefitWarningForLongTerm);
  return (
    <>
      {warning && (
        <HotBar
          iconName="Warning"
          title={warning.title || 'سپرده‌های بلندمدت ( ۰۴ و ۰۸)'}
          description={
            warning.description ||
            'در صورت برداشت زودتر از موعد مقرر از سپرده‌های مشمول دریافت سود، مبلغ برداشتی مطابق با ضوابط بانک مرکزی مشمول تعدیل نرخ سود می‌گردد.'
          }
          style={styles.warning}
        />
      )}
      {items && !countAccounts(items) && (
        <EmptyWidgets imageSource={Images.emptyDeposit} emptyMessage="سپرده‌ای برای برداشت ندارید." />
      )}
      <DepositList
        deposits={items}
        onPress={(_number, deposit) => onPress(deposit)}
        style={styles.deposits}
        contentStyle={styles.shadows}
      />
    </>
  );
};

/** The cards and deposits from which the customer can send money. */
export const TransferModal = ({ ref, selectedDestination, setSelectedSource, closeModal }: Props) => {
  const [segment, setSegment] = useState<Segment>('cards');
  const { data, loading, reload, catchUp } = useOverview(loadSources, {
    flag: 'transactionsFLag',
    evenBehind: false,
  });

  const pick = (source: SourceRecord) => {
    setSelectedSource(source);
    closeModal();
  };

  const page = () => {
    if (!data && !loading)
      return <ErrorWidgetContainer missing="فهرست کارت‌ها و سپرده‌ها" getData={() => void reload()} />;
    return segment === 'cards' ? (
      <CardRoute items={data && withoutDestination(data.cards, selectedDestination)} onPress={pick} />
    ) : (
      <DepositRoute items={data && withoutDestination(data.deposits, selectedDestination)} onPress={pick} />
    );
  };

  return (
    <TitledSheet
      ref={ref}
      title="انتخاب مبدأ"
      snapPoints={['90%']}
      scrollable={false}
      backgroundColor={Colors.background}
      onChange={(index) => index === 0 && catchUp()}
      onClose={closeModal}
    >
      <Tab segment={segment} onChange={setSegment} />
      <SheetScrollView key={segment} contentContainerStyle={styles.page}>
        {page()}
      </SheetScrollView>
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  page: { paddingHorizontal: SPACE_AROUND.medium, paddingTop: SPACE_AROUND.xSmall, paddingBottom: SPACE_AROUND.large },
  warning: { marginBottom: SPACE_AROUND.medium },
  // The list has its padding inside, since it would cut off the shadows of its cards.
  deposits: { flexGrow: 0, margin: -SPACE_AROUND.medium },
  shadows: { padding: SPACE_AROUND.medium },
});
