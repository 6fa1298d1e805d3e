import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CommonInput,
  CustomText,
  FormContainer,
  FormLayout,
  GrayButton,
  HandleDeposit,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type SheetHandle,
} from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { getMoney } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { FontSize, IranSans } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { GiftCardTemplate } from '../DesignPicture';
import { IssueSheet } from '../IssueSheet';
import { issueStyles } from '../styles';
import type { GiftAmount } from '../types';

const tour = TourGuideElements.giftCardAmount;

/** How much a gift card holds, and which deposit pays for it. */
export const GiftCardAmount = ({ route: { params } }: ScreenProps<'giftCardAmount'>) => {
  const { giftCard, giftCardAmounts } = params;
  const sheet = useRef<SheetHandle>(null);
  const [amount, setAmount] = useState<GiftAmount>();
  const [deposit, setDeposit] = useState<string>();

  const choose = (chosen: GiftAmount) => {
    setAmount(chosen);
    sheet.current?.dismiss();
  };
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
          <CommonInput
            label="مبلغ (ریال)"
            icon="Money"
            isRequiered
            pressable
            onPress={() => sheet.current?.present()}
            height={50}
            value={getMoney(amount)}
            inputStyle={styles.amount}
            description={amount ? wordifyRialsInTomans(amount) : undefined}
            hasClose
            clear={() => setAmount(undefined)}
          />
        </TourGuideAuxiliaryStep>
        <TourGuideAuxiliaryStep elementName={tour.deposit}>
          <HandleDeposit getResource getAccountNumber={setDeposit} clearDeposit={() => setDeposit(undefined)} />
        </TourGuideAuxiliaryStep>
      </FormContainer>
      <IssueSheet
        modalRef={sheet}
        snapPoints={['60%']}
        title="انتخاب مبلغ"
        subtitle="مبلغ کارت هدیه خود را انتخاب کنید."
      >
        {!giftCardAmounts.length && <CustomText textMessage="در حال حاضر مبلغی برای کارت هدیه تعیین نشده است." />}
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
      </IssueSheet>
    </FormLayout>
  );
};

const styles = StyleSheet.create({
  amount: { fontFamily: IranSans.medium, fontSize: FontSize.large },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.medium },
  choice: { flexBasis: '40%', flexGrow: 1 },
});
