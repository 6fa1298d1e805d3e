/*
 * Collects sample renderings of the components in this folder, keyed by the name of the state they
 * show. Each sample passes fixed props, chosen to reach a different branch: a kind of badge, a
 * text that is too long or short enough, an empty list. They need no handlers, as the callbacks of
 * these components are optional.
 */
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { findImage } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { Detail } from './Detail';
import { FormContainer } from './FormContainer';
import { GeneralInfoBox } from './GeneralInfoBox';
import { GradientText } from './GradientText';
import { GreenTitle } from './GreenTitle';
import { InfoBox } from './InfoBox';
import { ReceiptDate } from './ReceiptDate';

/**
 * Long enough to show how a message wraps under a badge.
 */
const words = 'درخواست شما ثبت شد. نتیجه تا دو روز کاری دیگر در پیام‌ها می‌آید.';
/**
 * `GradientText` has a flex of 0.7, which sets its width just where the parent is a row. `as
 * const` keeps 'row' a literal, as the style's type demands.
 */
const row = { flexDirection: 'row', height: 40, marginBottom: SPACE_AROUND.small } as const;

/**
 * The values are functions, so an element is built when its state is asked for and not on import.
 */
export const states = {
  form: () => (
    <FormContainer title="استعلام شبا" description="شماره شبای گیرنده را وارد کنید تا نام او را ببینید.">
      <CustomText textMessage="…" />
    </FormContainer>
  ),
  notice: () => <GeneralInfoBox message={words} />,
  number: () => (
    <GeneralInfoBox infoType="number" icon={3} infoColor={Colors.gold} iconColor={Colors.dark} message={words} />
  ),
  // No `icon` is given, so the avatar is drawn without an id; this kind has no ring by default.
  person: () => <GeneralInfoBox infoType="avatar" iconSize={56} infoColor={Colors.light} message={words} />,
  // The empty `innerBorder` replaces the default ring. As the ground isn't the default grey, the
  // tick falls back to the light colour.
  flat: () => <GeneralInfoBox icon="Tick" innerBorder={{}} infoColor={Colors.button} message={words} />,
  // The badge is 46 high and rises 23 above the card, so a top margin of 24 keeps it inside the
  // sample.
  help: () => <InfoBox message="بگویید: «صد هزار تومان به علی کارت به کارت کن»." style={{ marginTop: 24 }} />,
  'fading text': () => (
    <>
      <View style={row}>
        <GradientText textMessage="فاطمه‌سادات حسینی‌نژاد فرد اصفهانی طباطبایی یزدی" />
      </View>
      <View style={row}>
        <GradientText textMessage="علی رضایی" />
      </View>
    </>
  ),
  // The third title is longer than 30 characters and is shortened; the fourth is all digits, which
  // picks the other default font.
  titles: () => (
    <View style={{ gap: SPACE_AROUND.medium }}>
      <GreenTitle
        title="شارژ ایرانسل"
        subtitle="۰۹۳۵ ۱۲۳ ۴۵۶۷"
        source={findImage('IRANCELL')}
        titleColor={Colors.dark}
      />
      <GreenTitle title="قبض برق" subtitle="خانه پدری" icon="ElectricityBill" iconColor={Colors.primary} />
      <GreenTitle title="سپرده سرمایه‌گذاری بلندمدت پنج‌ساله" maxlimitTitle={30} />
      <GreenTitle title="10204471" subtitle="قرض‌الحسنه جاری" />
    </View>
  ),
  date: () => <ReceiptDate transactionDate="چهارشنبه، ۱۲ آذر ۱۴۰۴" originKey="۱۴۰۴۰۹۱۲۰۰۳۸" />,
  // An empty list brings up `noDataMessage`. With `data` left out, neither rows nor message would
  // appear.
  empty: () => (
    <Detail paymentData={{ title: 'قبض برق' }} data={[]} noDataMessage="قبض یافت نشد" switchButton={false} />
  ),
};
