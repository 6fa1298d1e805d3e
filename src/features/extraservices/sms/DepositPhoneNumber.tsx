import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, Divider, FormContainer, Svg, TitledSheet, type SheetHandle } from '@/components';
import { AddTagButton, Tag } from '@/features/transactionhistory';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { AddPhoneNumberSheet } from './AddPhoneNumberSheet';
import type { DepositEntry, NumberRecord } from './api';
import { holds } from './subscription';
import { useSelectedNumbers } from './useSelectedNumbers';

interface Props {
  deposit: DepositEntry;
  availablePhoneNumbers: NumberRecord[];
  onRegistered: (number: NumberRecord) => void;
}

/** A deposit with the numbers that get its messages, and the sheet in which each is switched on or off. */
export const DepositPhoneNumber = ({ deposit: entry, availablePhoneNumbers, onRegistered }: Props) => {
  const { title, accountNumber } = entry.deposit;
  const { selected, toggle, select } = useSelectedNumbers(entry);
  const toggleSheet = useRef<SheetHandle>(null);
  const addSheet = useRef<SheetHandle>(null);
  const close = () => toggleSheet.current?.dismiss();

  return (
    <FormContainer style={styles.card}>
      <View style={styles.head}>
        <Svg name="Deposit" size={24} color={Colors.primary} />
        <View style={styles.names}>
          <CustomText textMessage={title} />
          <CustomText
            textMessage={accountNumber}
            color={Colors.lightDark}
            fontFamily={IranSans.medium}
            fontSize={FontSize.xSmall}
          />
        </View>
      </View>
      <Divider left={0} />
      <View style={styles.chips}>
        <AddTagButton label="تنظیمات شماره" onPress={() => toggleSheet.current?.present()} />
        {selected.map(({ phoneNumber, color }) => (
          <Tag key={phoneNumber} label={phoneNumber} color={color} pressable={false} />
        ))}
      </View>

      <TitledSheet
        ref={toggleSheet}
        title={title}
        subtitle={accountNumber}
        snapPoints={[400]}
        footer={<Button buttonLabel="بستن" onSubmit={close} />}
      >
        <AddTagButton label="اضافه کردن شماره" onPress={() => addSheet.current?.present()} />
        <View style={styles.chips}>
          {availablePhoneNumbers.map((number) => (
            <Tag
              key={number.phoneNumber}
              label={number.phoneNumber}
              color={number.color}
              selectable
              final
              selected={holds(selected, number.phoneNumber)}
              onPress={() => void toggle(number)}
            />
          ))}
        </View>
      </TitledSheet>
      <AddPhoneNumberSheet
        sheet={addSheet}
        accountNumber={accountNumber}
        availablePhoneNumbers={availablePhoneNumbers}
        onRegistered={(number) => {
          onRegistered(number);
          select(number);
          close();
        }}
      />
    </FormContainer>
  );
};

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium },
  head: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium },
  names: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
});
