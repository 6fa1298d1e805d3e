import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

const RULES = [
  'هنگام فیلمبرداری گوشی را مقابل صورت و روبه‌روی چشمانتان قرار دهید.',
  'صورت خود را با ماسک، عینک، شال و… نپوشانید.',
  'صورت فرد در نور محیط باید کاملاً واضح باشد.',
  'گردی صورت باید به‌طور کامل مشخص باشد.',
  'در محیطی ساکت و آرام فیلم ضبط شود.',
  'در فیلم، تنها متقاضی، حین احراز هویت در تصویر حضور داشته باشد',
  'نباید از تصویر مانیتور فیلم گرفته شود و متقاضی باید جلوی دوربین حضور داشته باشد.',
  'دوربین موبایل باید حداقل کیفیت لازم را برای فیلمبرداری داشته باشد.',
  'رعایت مقررات جمهوری اسلامی برای پوشش عمومی ضروری است.',
];

interface Props {
  rules?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** What to mind while filming oneself for the identity check. */
export const VideoRules = ({ rules = RULES, style }: Props) => (
  <View style={[styles.box, style]}>
    <CustomText textMessage="قوانین ضبط ویدئو" textStyle={styles.title} />
    <ScrollView showsVerticalScrollIndicator={false}>
      {rules.map((rule, i) => (
        <View key={rule} style={styles.row}>
          <CustomText
            textMessage={` .${i + 1}`}
            writingDirection="ltr"
            fontSize={FontSize.xSmall}
            style={styles.number}
            textStyle={styles.words}
          />
          <CustomText
            textMessage={rule}
            fontFamily={VazirFont.thin}
            fontSize={FontSize.xSmall}
            style={styles.rule}
            textStyle={styles.words}
          />
        </View>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  box: { flexShrink: 1, gap: SPACE_AROUND.medium },
  title: { textAlign: 'center' },
  row: { flexDirection: 'row', marginBottom: SPACE_AROUND.small },
  number: { minWidth: 20 },
  rule: { flex: 1 },
  words: { lineHeight: 22 },
});
