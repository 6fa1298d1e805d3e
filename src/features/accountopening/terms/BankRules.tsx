import { StyleSheet } from 'react-native';
import { Button, CustomText } from '@/components';
import { FontSize } from '@/theme/fonts';
import { OPENING_TERMS_TEXT } from './termsText';

const { description, Items, details, ruleTitle, rules } = OPENING_TERMS_TEXT;

const Paragraph = ({ text }: { text: string }) => <CustomText textMessage={text} thin textStyle={styles.paragraph} />;

/** The terms, with the button that accepts them at their end. */
export const BankRules = ({ onPress }: { onPress: () => unknown }) => (
  <>
    <Paragraph text={description} />
    {Items.map((item, index) => (
      <Paragraph key={item} text={`${index + 1}. ${item}`} />
    ))}
    <Paragraph text={details} />
    <CustomText role="heading" textMessage={ruleTitle} fontSize={FontSize.medium} />
    {rules.map((rule) => (
      <Paragraph key={rule.title} text={rule.title + rule.description} />
    ))}
    <Button buttonLabel="قبول شرایط و ادامه" onSubmit={onPress} />
  </>
);

const styles = StyleSheet.create({
  paragraph: { lineHeight: 26 },
});
