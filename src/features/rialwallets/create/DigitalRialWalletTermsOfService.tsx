import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ConsentCommitment,
  CustomImage,
  CustomText,
  GeneralInfoBox,
  PaymentLayout,
  type SheetHandle,
} from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { usePersonalCreation } from './useCreation';
import { WalletKindSheet } from './WalletKindSheet';

const BENEFITS = [
  { picture: Images.rDFast, title: 'سرعت پرداخت', description: 'پرداخت‌های سریع و آسان' },
  { picture: Images.rDMoney, title: 'شفافیت مالی', description: 'مشاهده و پیگیری تراکنش‌ها' },
  { picture: Images.rDAccessibility, title: 'دسترسی آسان', description: 'قابل استفاده در هر لحظه' },
  { picture: Images.rDEnv1, title: 'حفظ محیط‌زیست', description: 'حذف اسکناس‌های کاغذی' },
];

export const DigitalRialWalletTermsOfService = () => {
  const sheet = useRef<SheetHandle>(null);
  const [agrees, setAgrees] = useState(false);
  const createWallet = usePersonalCreation();
  return (
    <PaymentLayout
      title="ساخت کیف پول"
      hasBack
      activeScroll={false}
      button
      buttonLabel="تایید و ساخت کیف پول"
      onPress={() => sheet.current?.present()}
      disabled={!agrees}
    >
      <ScrollView tabIndex={0} contentContainerStyle={styles.body}>
        <GeneralInfoBox scale={0.8} style={styles.box}>
          <CustomText role="heading" textMessage="ساده، سریع، امن" fontSize={FontSize.medium} centred />
          <CustomText
            textMessage="ریال دیجیتال به ارزش پول ملی است؛ با این مزیت که سرعت انتقال پول و خریدکردن را چند برابر کرده است. ریال را به صورت دیجیتال در کیف پولتان ذخیره کنید و در لحظه، پرداخت‌ها و تراکنش‌های خود را انجام دهید."
            thin
          />
        </GeneralInfoBox>
        {BENEFITS.map(({ picture, title, description }) => (
          <View key={title} style={styles.benefit}>
            <CustomImage source={picture} width={32} height={32} />
            <View style={styles.words}>
              <CustomText textMessage={title} />
              <CustomText {...SmallPrint} textMessage={description} color={Colors.lightDark} />
            </View>
          </View>
        ))}
      </ScrollView>
      <ConsentCommitment
        text="شرایط و ضوابط را خوانده‌ام و با ساخت کیف پول موافقت می‌کنم."
        selected={agrees}
        showToggleButton={({ selected }) => setAgrees(selected)}
        style={styles.consent}
      />
      <WalletKindSheet
        sheet={sheet}
        createWallet={createWallet}
        goToTerminalsList={() => navigate(ROUTE_NAMES.terminals)}
      />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  body: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  box: { gap: SPACE_AROUND.xSmall, marginBottom: 0 },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.medium,
    paddingHorizontal: SPACE_AROUND.medium,
  },
  words: { flex: 1 },
  consent: { marginHorizontal: SPACE_AROUND.medium, marginVertical: SPACE_AROUND.xSmall },
});
