/*
 * Shows a sheet with a fixed text about the fund, below a warning line. The parent owns the ref
 * and opens the sheet through it, so nothing here decides when it is visible. The texts are
 * constants of the module, with the website and the phone number from the settings worked into the
 * first one.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Svg, TitledSheet, type SheetHandle } from '@/components';
import { FUND_PHONE_NUMBER, FUND_WEBSITE_URL } from '@/core/settings';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/** Unicode isolates keep the parts of an address or a number in their order within the Persian line. */
const bracketed = (text: string) => (text ? ` (\u2066${text}\u2069)` : '');

/**
 * The texts are put together once, when the module loads, so the settings must have their values
 * by then. If the website or the phone number is empty, bracketed gives an empty string and the
 * sentence reads on without a pair of empty brackets. Each title is also the React key of its
 * section, so no two may be the same.
 */
const SECTIONS = [
  {
    title: 'معرفی صندوق سرمایه‌گذاری نیلاوند:',
    text:
      'این صندوق در اوراق بهادار با درآمد ثابت و سود پیش‌بینی‌شده سرمایه‌گذاری می‌کند، بر پایه صدور و ابطال واحد کار می‌کند و سود را ماهانه می‌پردازد. ' +
      `گزارش‌ها، امیدنامه و اساسنامه در وب‌سایت صندوق${bracketed(FUND_WEBSITE_URL)} در دسترس است. ` +
      `شرکت کارگزاری بانک از شنبه تا چهارشنبه در ساعات کاری، به صورت تلفنی${bracketed(FUND_PHONE_NUMBER)} به سرمایه‌گذاران مشاوره می‌دهد.`,
  },
  {
    title: 'حداقل و حداکثر میزان مجاز سرمایه گذاری هر سرمایه گذار:',
    text: 'حداقل سرمایه‌گذاری، ارزش روز صدور یک واحد است. هر سرمایه‌گذار می‌تواند حداکثر ۵ درصد از سقف واحدهای صندوق را داشته باشد. این سقف در بند ۱۱ امیدنامه آمده است.',
  },
  {
    title: 'نحوه پرداخت وجه ابطال سرمایه گذاران نیلاوند:',
    text: 'اگر درخواست ابطال تا ساعت ۱۴ روزهای کاری (شنبه تا چهارشنبه) یا تا ساعت ۱۳ پنجشنبه ثبت شود، معمولا مبلغ اسمی واحدهای ابطال‌شده (۱٬۰۰۰٬۰۰۰ ریال) همان روز و باقی وجه ابطال در روز کاری بعد پرداخت می‌شود.',
  },
  {
    title: 'نحوه سرمایه‌گذاری در صندوق نیلاوند:',
    text: 'سرمایه‌گذاری در این صندوق با صدور و ابطال واحدهای سرمایه‌گذاری انجام می‌شود. ارزش کل صندوق برابر با مجموع ارزش واحدهای آن است.',
  },
];

/**
 * The texts take no data from the fund that is open: each screen that renders this sheet shows the
 * same sections.
 */
export const FundDescription = ({ sheet }: { sheet: RefObject<SheetHandle | null> }) => (
  <TitledSheet ref={sheet} title="درباره صندوق" snapPoints={['90%']}>
    <View style={styles.warning}>
      <Svg name="Warning" size={22} color={Colors.gold} />
      <CustomText
        textMessage="ثبت و ویرایش اطلاعات مشتریان صرفا از طریق سامانه سجام امکان‌پذیر می‌باشد."
        fontSize={FontSize.xSmall}
        style={styles.fills}
      />
    </View>
    {SECTIONS.map(({ title, text }) => (
      <View key={title} style={styles.section}>
        <CustomText role="heading" textMessage={title} />
        <CustomText textMessage={text} thin />
      </View>
    ))}
  </TitledSheet>
);

/**
 * The flex of the warning's text makes it take the width left beside the icon and wrap there,
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  warning: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.small },
  fills: { flex: 1 },
  section: { gap: SPACE_AROUND.xxSmall },
});
