import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, Press, Svg, TitledSheet, useKeyboardHeight, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

const PARAGRAPHS = [
  'تاورو راه تازه‌ای برای بانکداری است: ساده، سریع و همیشه همراه شما.',
  'تاورو شعبه دیجیتال بانک دوراوی است و کارهای بانکی شما را بدون مراجعه به شعبه انجام می‌دهد:',
];

const FEATURES = [
  'انتقال وجه کارت به کارت و سپرده به سپرده',
  'انتقال وجه با شماره شبا',
  'پرداخت قبض',
  'خرید شارژ',
  'پرداخت اقساط تسهیلات',
  'افتتاح آنلاین سپرده',
  'امور چک',
  'مشاهده موجودی و آخرین تراکنش‌ها',
  'افزودن و مدیریت چند کارت و سپرده',
  'درخواست کارت بانک دوراوی و کارت تاورو',
];

const Line = ({ text }: { text: string }) => <CustomText textMessage={text} thin textStyle={styles.line} />;

/** A link at the bottom of the page that explains what Tavoro is. Hidden while the keyboard is open. */
export const AboutTavoro = () => {
  const sheet = useRef<SheetHandle>(null);
  const inset = useAppSelector((state) => state.app.bottom);
  const isTyping = useKeyboardHeight() > 0;

  const open = () => {
    keyboard.dismiss();
    sheet.current?.present();
  };

  return (
    <>
      {!isTyping && (
        <Press onPress={open} wide style={[styles.link, { bottom: SPACE_AROUND.medium + inset }]}>
          <Svg name="InfoCircle" size={20} color={Colors.light} />
          <CustomText textMessage="درباره تاورو" color={Colors.light} thin />
        </Press>
      )}
      <TitledSheet
        ref={sheet}
        title="اپلیکیشن تاورو"
        snapPoints={['80%']}
        pressBehavior="none"
        contentContainerStyle={styles.content}
      >
        <CustomText role="heading" textMessage="تاورو چیست؟" fontFamily={VazirFont.bold} fontSize={FontSize.medium} />
        {PARAGRAPHS.map((text) => (
          <Line key={text} text={text} />
        ))}
        <View>
          {FEATURES.map((text) => (
            <Line key={text} text={`- ${text}`} />
          ))}
        </View>
        <View style={styles.logos}>
          <CustomImage source={Images.selvane} width={106} height={50} />
          <CustomImage source={Images.quendal} width={103} height={50} />
        </View>
      </TitledSheet>
    </>
  );
};

const styles = StyleSheet.create({
  link: {
    position: 'absolute',
    start: SPACE_AROUND.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.xSmall,
    zIndex: 1,
  },
  content: { gap: INNER_CARD_SPACE.medium, paddingVertical: SPACE_AROUND.large },
  line: { lineHeight: 24 },
  logos: { alignItems: 'center', gap: SPACE_AROUND.xSmall, marginTop: SPACE_AROUND.medium },
});
