import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ChoiceField,
  CustomText,
  FormContainer,
  FormLayout,
  GrayButton,
  HandleDeposit,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { getMoney } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { FontSize, IranSans } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { GiftCardTemplate } from '../DesignPicture';
import { issueStyles } from '../styles';
import type { GiftAmount } from '../types';

const tour = TourGuideElements.giftCardAmount;

/** Asks for the amount of a gift card, and for the deposit that pays for it. */
export const GiftCardAmount = ({ route: { params } }: ScreenProps<'giftCardAmount'>) => {
  const { giftCard, giftCardAmounts } = params;
  const [amount, setAmount] = useState<GiftAmount>();
  const [deposit, setDeposit] = useState<string>();

  const goOn = () => {
    if (amount && deposit) navigate(ROUTE_NAMES.giftCardAddress, { ...params, giftCardAmount: amount, deposit });
  };

  return (
    <FormLayout
      title={`انتخاب مبلغ کارت هدیه ${giftCard.title ?? ''}`}
      buttonLabel={params.firstPageButton || 'ادامه'}
      disabled={!amount || !deposit}
      onPress={goOn}
    >
      <GiftCardTemplate imageUrl={giftCard.imageUrl} title={giftCard.title} />
      <FormContainer style={issueStyles.stack}>
        <TourGuideAuxiliaryStep elementName={tour.amount}>
          <ChoiceField<GiftAmount>
            label="مبلغ (ریال)"
            sheetTitle="انتخاب مبلغ"
            sheetSubtitle="مبلغ کارت هدیه خود را انتخاب کنید."
            snapPoints={['60%']}
            icon="Money"
            isRequiered
            height={50}
            value={getMoney(amount)}
            inputStyle={styles.amount}
            description={amount ? wordifyRialsInTomans(amount) : undefined}
            hasClose
            clear={() => setAmount(undefined)}
            onChoose={setAmount}
          >
            {(choose) =>
              giftCardAmounts.length ? (
                <View style={styles.choices}>
                  {giftCardAmounts.map((offered, index) => (
                    <GrayButton
                      key={index}
                      label={`${getMoney(offered)} ریال`}
                      onPress={() => choose(offered)}
                      style={styles.choice}
                    />
                  ))}
                </View>
              ) : (
                <CustomText textMessage="در حال حاضر مبلغی برای کارت هدیه تعیین نشده است." />
              )
            }
          </ChoiceField>
        </TourGuideAuxiliaryStep>
        <TourGuideAuxiliaryStep elementName={tour.deposit}>
          <HandleDeposit getResource getAccountNumber={setDeposit} clearDeposit={() => setDeposit(undefined)} />
        </TourGuideAuxiliaryStep>
      </FormContainer>
    </FormLayout>
  );
};

const styles = StyleSheet.create({
  amount: { fontFamily: IranSans.medium, fontSize: FontSize.large },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.medium },
  choice: { flexBasis: '40%', flexGrow: 1 },
});
