/*
 * Sample pages for `HtmlRenderer`, each shown in a card that scrolls. The strings hold the HTML,
 * `card` wraps one of them in a function, and `states` lists these functions by title, so a sample
 * is rendered only when its function is called.
 */
import { ScrollView, View } from 'react-native';
import { Common } from '@/theme/common';
import { FontSize, VazirFont } from '@/theme/fonts';
import { HtmlRenderer } from './HtmlRenderer';

/**
 * Has a bulleted list inside an item of a numbered one. The class `gift` sets the last paragraph
 * in the thin font.
 */
const rules = `
  <h2>قوانین ارسال هدیه</h2>
  <p>هدیه تا <strong>۷۲ ساعت</strong> پس از ارسال برای گیرنده نگه داشته می‌شود. متن کامل در
    <a href="https://bank.example/terms">وب‌گاه بانک</a> آمده است.</p>
  <h3>شرایط</h3>
  <ol>
    <li>شماره موبایل باید به نام گیرنده باشد.</li>
    <li>مبلغ هدیه پس از دریافت برگشت‌پذیر نیست؛ پیش از پرداخت، مبلغ و شماره‌ی گیرنده را یک بار دیگر بررسی کنید.
      <ul><li>هدیه‌ی دریافت‌نشده به حساب شما برمی‌گردد.</li><li>کارمزد برگشت ندارد.</li></ul></li>
    <li>سقف روزانه 50,000,000 ریال است.</li>
  </ol>
  <hr>
  <p class="gift">پرسشی دارید؟ با <a href="tel:0211234">۰۲۱۱۲۳۴</a> تماس بگیرید.</p>`;

/**
 * The tables lie on both sides of the limit for scrolling: the first has three columns and fits,
 * the second has five. After the cell with `rowspan`, the next row begins in the second column.
 */
const fees = `
  <h4>کارمزد انتقال</h4>
  <table>
    <tr><th>روش</th><th>تا سقف</th><th>کارمزد</th></tr>
    <tr><td rowspan="2">پایا</td><td>۱۰ میلیون ریال</td><td>۲٬۴۰۰ ریال</td></tr>
    <tr><td>۱ میلیارد ریال</td><td>۳۰٬۰۰۰ ریال</td></tr>
    <tr><td>ساتنا</td><td colspan="2">۰٫۰۲ درصد مبلغ، حداکثر ۳۵۰٬۰۰۰ ریال</td></tr>
  </table>
  <table><tr><th>ماه</th><th>قسط</th><th>اصل</th><th>سود</th><th>مانده</th></tr>
    <tr><td>فروردین</td><td>۹٬۰۰۰٬۰۰۰</td><td>۷٬۵۰۰٬۰۰۰</td><td>۱٬۵۰۰٬۰۰۰</td><td>۹۲٬۵۰۰٬۰۰۰</td></tr></table>
  <p style="text-align: center">از اول فروردین ۱۴۰۵</p>`;

/** A gold rectangle, four times as wide as high. */
const BANNER =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAQAAAABCAIAAAB2XpiaAAAADUlEQVR4nGP4vN4QjgAygwdNAaaSAgAAAABJRU5ErkJggg==';

/**
 * The banner appears with a width in points and with one in percent. The last picture has a
 * foreign address, so its description is written in its place.
 */
const guide = `
  <p><span style="color: #d93025">توجه:</span> تصویر کارت ملی را <font color="blue">بدون قاب</font> بفرستید.</p>
  <p><img src="${BANNER}" width="600" alt="نمونه"></p>
  <center><img src="${BANNER}" style="width: 50%"></center>
  <img src="https://elsewhere.example/1.png" alt="تصویری که نزد بانک نیست">`;

/**
 * Without `look`, the renderer's default font and size apply.
 */
const card = (body: string, look?: object) => () => (
  <ScrollView contentContainerStyle={{ paddingBottom: 56 }}>
    <View style={[Common.cardContainer, { paddingVertical: 16 }]}>
      <HtmlRenderer body={body} {...look} />
    </View>
  </ScrollView>
);

export const states = {
  terms: card(rules),
  'a table': card(fees),
  'pictures and colours': card(guide),
  'a message': card('<p>به تاورو خوش آمدید.<br>از <b>خانه</b> آغاز کنید.</p>', {
    fontFamily: VazirFont.thin,
    fontSize: FontSize.xSmall,
  }),
};
