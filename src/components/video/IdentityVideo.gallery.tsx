/*
 * Sample states of the parts that explain how to film an identity video: a step with a sentence to
 * read aloud, a step with a picture, and the rules. All texts are fixed, so a state can be
 * rendered without props.
 */
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { Speech } from './Speech';
import { StepInfoBox } from './StepInfoBox';
import { VideoRules } from './VideoRules';

const SENTENCE = 'اینجانب مریم احمدی به کدملی ۰۰۱۲۳۴۵۶۷۸ درخواست احراز هویت جهت استفاده از تاورو را دارم.';

/**
 * The values are functions, so an element is created only when its state is called for.
 */
export const states = {
  step: () => (
    <StepInfoBox
      title="در محیطی آرام متن زیر را بخوانید و از خودتون ویدئو ضبط کنید."
      description="قبل از شروع قوانین ضبط ویدئو را مطالعه و هنگام فیلمبرداری رعایت کنید."
      inlineCustomElement={() => (
        <CustomText textMessage=" قوانین ضبط ویدئو" color={Colors.primary} fontSize={FontSize.xSmall} />
      )}
      customElement={() => <Speech text={SENTENCE} />}
    />
  ),
  'step with a picture': () => (
    <StepInfoBox source={Images.idFront} title="عکس روی کارت ملی" description="کارت را روی سطحی صاف و روشن بگذارید." />
  ),
  rules: () => <VideoRules />,
};
