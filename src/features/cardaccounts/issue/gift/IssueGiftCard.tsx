import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Commitment,
  CustomText,
  GeneralInfoBox,
  PaymentLayout,
  TextButton,
  TitledSheet,
  type SheetHandle,
} from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { Paragraphs } from '../Paragraphs';
import { issueStyles } from '../styles';
import { GIFT_CARD_RULES } from './rules';

const USUAL_INFO =
  'از این بخش می‌توانید نسبت به صدور کارت هدیه خود اقدام نمایید. در نظر داشته باشید که صدور کارت شامل کارمزد خواهد بود.';

const CustomTextTemplate = () => {
  const rules = useRef<SheetHandle>(null);
  return (
    <View style={styles.sentence}>
      <TextButton
        label="قوانین و ضوابط"
        fontSize={FontSize.small}
        hasIcon={false}
        onPress={() => rules.current?.present()}
      />
      <CustomText textMessage="دریافت کارت هدیه را می‌پذیرم." thin />
      <TitledSheet ref={rules} snapPoints={['90%']} title="قوانین و ضوابط صدور کارت هدیه">
        <Paragraphs text={GIFT_CARD_RULES} />
      </TitledSheet>
    </View>
  );
};

/** The first page for ordering a gift card, on which its rules are accepted. */
export const IssueGiftCard = ({ route: { params = {} } }: ScreenProps<'issueGiftCard'>) => {
  const [isAccepted, setAccepted] = useState(false);
  const firstPageTitle = params.firstPageTitle || 'صدور کارت هدیه';
  return (
    <PaymentLayout
      title={firstPageTitle}
      hasBack
      button
      buttonLabel="قوانین و شرایط را می‌پذیرم"
      disabled={!isAccepted}
      onPress={() => navigate(ROUTE_NAMES.giftTypeCardSelection, { props: { ...params, firstPageTitle } })}
      contentStyle={styles.page}
    >
      <GeneralInfoBox scale={0.8} message={params.firstPageInfo || USUAL_INFO} style={issueStyles.info} />
      <Commitment
        selected={isAccepted}
        showToggleButton={({ selected }) => setAccepted(selected)}
        CustomTextTemplate={CustomTextTemplate}
      />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SPACE_AROUND.xxSmall },
});
