import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  CommonInput,
  CustomText,
  DetailHeader,
  MoneyUnit,
  NewModalSheet,
  Press,
  type SheetHandle,
} from '@/components';
import { MONEY_MASK } from '@/core/constants/inputs';
import { showToast } from '@/core/toast';
import { numberIn, rialToTomanDigit } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

const MAX_TYPED_AMOUNT = 2_000_000;

interface Props {
  ref: Ref<Pick<SheetHandle, 'present'>>;
  /** The first is the least that may be typed. */
  suggestedAmount: readonly number[];
  onChoose: (amount: number) => void;
}

/** Offers the operator's amounts, and takes one of the customer's own. */
export const AmountModal = ({ ref, suggestedAmount, onChoose }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const [typed, setTyped] = useState('');
  const dismiss = () => sheet.current?.dismiss();

  useImperativeHandle(ref, () => ({
    present: () => {
      setTyped('');
      sheet.current?.present();
    },
  }));

  const choose = (amount: number) => {
    onChoose(amount);
    dismiss();
  };

  const confirm = () => {
    const minimum = Number(suggestedAmount[0] ?? 0);
    if (numberIn(typed) >= minimum) choose(numberIn(typed));
    else showToast('مقدار غیر مجاز', `حداقل مبلغ خرید شارژ ${rialToTomanDigit(minimum)} تومان است.`);
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['80%']}
      scrollable
      contentContainerStyle={styles.content}
      headerComponent={
        <DetailHeader
          title="مبلغ شارژ"
          subtitle="مبلغ شارژ را انتخاب و یا مبلغ دلخواه را وارد کنید."
          onClose={dismiss}
        />
      }
      stickyFooter
      footerButtons={<Button buttonLabel="تایید" onSubmit={confirm} wrapperStyle={styles.button} />}
    >
      <CommonInput
        label="مبلغ دلخواه (ریال)"
        icon="Money"
        keyboardType="numeric"
        maskInput
        maskOptions={MONEY_MASK}
        checkText={(_current, proposed) => numberIn(proposed) <= MAX_TYPED_AMOUNT}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={confirm}
        description={typed && wordifyRialsInTomans(numberIn(typed))}
        hasClose
        clear={() => setTyped('')}
      />
      <View style={styles.tiles}>
        {suggestedAmount.map((amount) => (
          <Press key={amount} onPress={() => choose(amount)} style={styles.tile}>
            <CustomText textMessage="شارژ" fontFamily={VazirFont.thin} fontSize={FontSize.xSmall} />
            <MoneyUnit money={amount} unit="ریالی" moneyFontSize={FontSize.medium} />
          </Press>
        ))}
      </View>
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  button: { padding: SPACE_AROUND.medium },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACE_AROUND.medium },
  tile: {
    width: '47.5%',
    alignItems: 'center',
    paddingVertical: INNER_CARD_SPACE.large,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.background,
  },
});
