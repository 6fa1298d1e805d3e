/*
 * Lets the customer choose where a transfer comes from and where it goes, before the amount is
 * asked. `useChoice` holds both values; the two fields show them and open a sheet each, and the
 * sheets write the choice back through the setters. Each sheet is also told what is chosen on the
 * other side. The continue button gets both values, and a function that tells whether a sheet is
 * open.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TourGuideAuxiliary, TourGuideAuxiliaryStep, TourGuideElements, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import type { Contact } from '@/core/types/contact';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { numberOfRecord, partyOfSource, toTransferSource } from '../account';
import { DestinationModal } from '../destination/DestinationModal';
import { Hint } from '../parts/Hint';
import { TransferModal } from '../source/TransferModal';
import { ContinueButton } from './ContinueButton';
import { PartyInput } from './PartyInput';
import { TransferHeader } from './TransferHeader';
import { useChoice } from './useChoice';

/**
 * Added to the bottom inset from the store: an inset of 34 gives the page a bottom padding of 108.
 */
const ABOVE_TABS = 74;

/** The first step of every transfer, with the source and the destination. */
export const TransferMainScreen = () => {
  // Goes after the spread in the source's party below, so it replaces any avatar that
  // `partyOfSource` gives.
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const inset = useAppSelector((state) => state.app.bottom);
  const { source, setSource, destination, setDestination } = useChoice();
  const sourceSheet = useRef<SheetHandle>(null);
  const destinationSheet = useRef<SheetHandle>(null);
  // A function and not a value, because opening a sheet changes only a ref, which draws nothing
  // anew. The answer must be read at the moment it is needed. A sheet that isn't mounted has a
  // null ref and counts as closed.
  const isChoosing = () => [sourceSheet, destinationSheet].some(({ current }) => current?.isOpen());

  // Stores the destination and closes its sheet in one step. The source sheet gets the plain
  // setter and a separate `closeModal` instead.
  const select = (chosen: Contact) => {
    setDestination(chosen);
    destinationSheet.current?.dismiss();
  };

  // The key of `ContinueButton` joins both numbers, so a new number on either side mounts the
  // button afresh and drops the state it held. The numbers 111 and 222 give "111,222"; with
  // nothing chosen the key is ",".
  return (
    <View style={[styles.page, { paddingBottom: ABOVE_TABS + inset }]}>
      <TourGuideAuxiliary />
      <TransferHeader />
      <ScrollView contentContainerStyle={Common.contentContainer}>
        <TourGuideAuxiliaryStep elementName={TourGuideElements.transfer.inputsContainer}>
          <View style={[Common.cardContainer, styles.card]}>
            <PartyInput
              testID="transfer-source"
              label="مبدأ (برداشت از)"
              icon="ArrowDown"
              description="مبدأ انتقال می‌تواند سپرده یا کارت باشد."
              placeholder="انتخاب مبدأ"
              party={source && { ...partyOfSource(toTransferSource(source)), avatarId }}
              onPress={() => sourceSheet.current?.present()}
              clear={() => setSource(null)}
            />
            <PartyInput
              testID="transfer-destination"
              label="مقصد (واریز به)"
              icon="ArrowUp"
              description="مقصد انتقال می‌تواند سپرده، کارت یا شبا باشد."
              placeholder="نوشتن یا جستجوی مقصد"
              party={destination}
              onPress={() => destinationSheet.current?.present()}
              clear={() => setDestination(null)}
            />
          </View>
        </TourGuideAuxiliaryStep>
        <Hint text="برای انتقال وجه، مبدأ و مقصد انتقال را از این قسمت انتخاب نمایید." />
      </ScrollView>
      <ContinueButton
        key={[source && numberOfRecord(source), destination?.number].join()}
        source={source}
        destination={destination}
        isChoosing={isChoosing}
      />
      <TransferModal
        ref={sourceSheet}
        selectedDestination={destination}
        setSelectedSource={setSource}
        closeModal={() => sourceSheet.current?.dismiss()}
      />
      <DestinationModal
        ref={destinationSheet}
        selectedSource={source}
        select={select}
        closeModal={() => destinationSheet.current?.dismiss()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  card: { gap: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.medium },
});
