import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ChoiceField,
  CommonInput,
  CustomText,
  DataList,
  FormContainer,
  FormLayout,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { GiftCardTemplate } from '../DesignPicture';
import { issueStyles } from '../styles';
import { issueGiftCardValidators } from '../validators';

const tour = TourGuideElements.giftCardText;

/** The maximum length of the chosen sentence and the customer's own text together. */
const MAX_LENGTH = 60;
const TOO_LONG = { isInvalid: true, message: 'متن شما با این جمله روی کارت جا نمی‌شود. آن را کوتاه‌تر کنید.' };

/** Asks for the text on a gift card: a ready sentence, with an optional text of the customer's before it. */
export const GiftCardText = ({ route: { params } }: ScreenProps<'giftCardText'>) => {
  const { giftCard } = params;
  const [sentence, setSentence] = useState('');
  const [own, setOwn] = useState('');
  const [refusal, setRefusal] = useState<FieldValidation>();

  const room = Math.max(0, MAX_LENGTH - sentence.length);
  const free = room - own.length;
  const isReady = sentence !== '' && free >= 0;
  const error = free < 0 ? TOO_LONG : refusal;

  const write = (giftCardText: string) => {
    const result = issueGiftCardValidators.validate({ giftCardText });
    setRefusal(result.giftCardText);
    setOwn(result.isValid ? giftCardText : '');
  };
  const goOn = () => {
    if (!isReady) return;
    keyboard.dismiss();
    navigate(ROUTE_NAMES.giftCardAmount, { ...params, giftCardText: `${own} ${sentence}` });
  };

  return (
    <FormLayout
      title={`انتخاب جمله کارت هدیه ${giftCard.title ?? ''}`}
      buttonLabel={params.firstPageButton || 'ادامه '}
      disabled={!isReady}
      onPress={goOn}
    >
      <GiftCardTemplate imageUrl={giftCard.imageUrl} title={giftCard.title} />
      <View style={styles.preview}>
        {!!own && <CustomText textMessage={own} fontSize={FontSize.xSmall} numberOfLines={1} style={styles.own} />}
        <CustomText textMessage={sentence} fontSize={FontSize.xSmall} numberOfLines={1} style={styles.sentence} />
      </View>
      <FormContainer style={issueStyles.stack}>
        <TourGuideAuxiliaryStep elementName={tour.selectSentence}>
          <ChoiceField<string>
            label="جمله پیش فرض"
            sheetTitle="انتخاب جمله"
            sheetSubtitle={giftCard.sentences.length ? 'جمله مورد نظر خود را انتخاب کنید.' : 'این طرح جمله‌ای ندارد.'}
            snapPoints={['60%']}
            isRequiered
            value={sentence}
            hasClose
            clear={() => setSentence('')}
            onChoose={setSentence}
          >
            {(choose) => <DataList data={giftCard.sentences} onPress={({ title }) => choose(title)} />}
          </ChoiceField>
        </TourGuideAuxiliaryStep>
        <TourGuideAuxiliaryStep elementName={tour.description}>
          <CommonInput
            label="متن مورد نظر خود را برای درج بر روی کارت بنویسید."
            disable={!sentence}
            value={own}
            onChangeText={write}
            onSubmitEditing={goOn}
            maxLength={room}
            description={`\u2066${free}/${room}\u2069 کاراکتر `}
            hasClose
            validation={error}
          />
        </TourGuideAuxiliaryStep>
      </FormContainer>
    </FormLayout>
  );
};

const styles = StyleSheet.create({
  preview: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
  },
  own: {
    maxWidth: '73%',
    paddingHorizontal: INNER_CARD_SPACE.xSmall,
    paddingVertical: INNER_CARD_SPACE.xxxSmall,
    borderRadius: ROUND.small,
    backgroundColor: Colors.light,
  },
  sentence: { flexShrink: 1 },
});
