import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, TourGuideAuxiliary, TransferLayout, type SheetHandle } from '@/components';
import { goBack, navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { isCardSource, numberToDebit } from '../account';
import { Ends } from '../parts/Ends';
import type { AmountParams } from '../types';
import { AmountCard, CeilingNotice } from './AmountCard';
import { InquiryMessage, type Inquiry } from './InquiryMessage';
import { MESSAGES_CONFIG } from './messages';
import { generateTransferTypeObj, objectionTo, reasonsIn, transferBy } from './rules';
import { Suggestions } from './Suggestions';
import { findType, getWage, typesIn, type TransferTypeEntry } from './transferTypes';
import { TypeSheet } from './TypeSheet';

const TOUR_DELAY_MS = 1500;
const { messageSource, messageShowMode } = MESSAGES_CONFIG;

/** The bank's limits for this source and destination, or else the configured ones for this type of source. */
function useRange({ source, limitations }: AmountParams) {
  const isCard = isCardSource(source);
  const min = useAppSelector(({ card, deposit }) =>
    isCard ? card.minimumCardToCardAmount : deposit.minimumDepositAmount,
  );
  const max = useAppSelector(({ card, deposit }) =>
    isCard ? card.maximumCardToCardAmount : deposit.maximumDepositAmount,
  );
  const range = limitations ?? { min, max };
  return { min: Number(range.min) || 0, max: Number(range.max) || 0 };
}

export function AmountScreen({ route: { params } }: ScreenProps<'amount'>) {
  const { source, destination, limitations: limits, voiceData } = params;
  const { min, max } = useRange(params);
  const message = limits?.message;
  const types = typesIn(limits);
  const suggestions = Array.isArray(limits?.suggestions) ? limits.suggestions : [];
  const hasCeilingLeft = max > 0;

  /** A string of digits if it was typed, a number if a suggestion was chosen. */
  const [value, setValue] = useState<number | string>(voiceData?.amount || '');
  const [inquiry, setInquiry] = useState<Inquiry>();
  const typeSheet = useRef<SheetHandle>(null);
  const messageSheet = useRef<SheetHandle>(null);

  const openTypes = () => {
    if (types.length) typeSheet.current?.present();
    else showToast('خطا', 'امکان واریز به این مقصد وجود ندارد.');
  };

  const goOnWith = (amount: number | string) => {
    keyboard.dismiss();
    if (!message) return openTypes();
    if (message.source === messageSource.INTERNAL) {
      const transferType = generateTransferTypeObj(source, destination);
      if (!transferType) return openTypes();
      const reasons = reasonsIn(limits);
      const type = findType(transferType.id, limits);
      const fee = type && getWage(Number(amount), type.wage);
      return navigate(ROUTE_NAMES.finalCheck, { amount, source, destination, reasons, fee, transferType });
    }
    setInquiry({ destination: destination.number, source: numberToDebit(source), amount });
    if (message.showMode === messageShowMode.IN_PAGE) openTypes();
    else messageSheet.current?.present();
  };

  const onAmountChange = (amount: number | string) => {
    setValue(amount);
    setInquiry(undefined);
  };

  const onSubmit = () => {
    keyboard.dismiss();
    const objection = objectionTo(Number(value), { min, max, message });
    if (objection) showToast('مقدار غیر مجاز', objection);
    else goOnWith(value);
  };

  const onSuggestionClick = (amount: number) => {
    onAmountChange(amount);
    goOnWith(amount);
  };

  const onSelectTransferType = (type: TransferTypeEntry) => {
    typeSheet.current?.dismiss();
    navigate(ROUTE_NAMES.finalCheck, transferBy(type, value, params));
  };

  return (
    <TransferLayout
      header
      headerContent={false}
      headerTitle="مبلغ انتقال"
      hasBack
      hasCancel
      hasButton
      buttonLabel={hasCeilingLeft ? 'تایید مبلغ انتقال' : 'بازگشت'}
      onPress={hasCeilingLeft ? onSubmit : goBack}
    >
      <TourGuideAuxiliary delay={TOUR_DELAY_MS} />
      <View style={styles.page}>
        <View>
          <Ends source={source} destination={destination} />
          <CustomText
            {...SmallPrint}
            textMessage="انتقال وجه از هر مبدأ و مقصدی امکان‌پذیر است."
            color={Colors.lightDark}
            style={styles.note}
          />
        </View>
        {hasCeilingLeft ? (
          <AmountCard value={String(value)} max={max} onChange={onAmountChange} onSubmit={onSubmit} />
        ) : (
          <CeilingNotice />
        )}
        {message && <InquiryMessage message={message} inquiry={inquiry} sheet={messageSheet} onSave={openTypes} />}
        {suggestions.length > 0 && <Suggestions amounts={suggestions} onPress={onSuggestionClick} />}
      </View>
      <TypeSheet sheet={typeSheet} types={types} amount={Number(value)} onChoose={onSelectTransferType} />
    </TransferLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  note: { marginTop: SPACE_AROUND.small, marginHorizontal: SPACE_AROUND.medium },
});
