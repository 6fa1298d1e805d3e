import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountField, ButtonSheet, CustomText, MoneyUnit, Press, type SheetHandle } from '@/components';
import { showToast } from '@/core/toast';
import { rialToTomanDigit } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

const MAX_TYPED_AMOUNT = 2_000_000;

interface Props {
  ref: Ref<Pick<SheetHandle, 'present'>>;
  /** The first one is also the minimum for a typed amount. */
  suggestedAmount: readonly number[];
  onChoose: (amount: number) => void;
}

/** Offers the operator's amounts, and a field for any other. */
export const AmountModal = ({ ref, suggestedAmount, onChoose }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const [typed, setTyped] = useState('');

  useImperativeHandle(ref, () => ({
    present: () => {
      setTyped('');
      sheet.current?.present();
    },
  }));

  const choose = (amount: number) => {
    onChoose(amount);
    sheet.current?.dismiss();
  };

  const confirm = () => {
    const minimum = Number(suggestedAmount[0] ?? 0);
    if (Number(typed) >= minimum) choose(Number(typed));
    else showToast('مقدار غیر مجاز', `حداقل مبلغ خرید شارژ ${rialToTomanDigit(minimum)} تومان است.`);
  };

  return (
    <ButtonSheet
      sheet={sheet}
      title="مبلغ شارژ"
      subtitle="مبلغ شارژ را انتخاب و یا مبلغ دلخواه را وارد کنید."
      height="80%"
      indicator
      onButtonPress={confirm}
    >
      <AmountField
        label="مبلغ دلخواه (ریال)"
        amount={typed}
        onChange={setTyped}
        max={MAX_TYPED_AMOUNT}
        onSubmitEditing={confirm}
        description={typed && wordifyRialsInTomans(typed)}
      />
      <View style={styles.tiles}>
        {suggestedAmount.map((amount) => (
          <Press key={amount} onPress={() => choose(amount)} style={styles.tile}>
            <CustomText {...SmallPrint} textMessage="شارژ" />
            <MoneyUnit money={amount} unit="ریالی" moneyFontSize={FontSize.medium} />
          </Press>
        ))}
      </View>
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACE_AROUND.medium },
  tile: {
    width: '47.5%',
    alignItems: 'center',
    paddingVertical: INNER_CARD_SPACE.large,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.background,
  },
});
