import { useMemo, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import type { TourFeature } from './features';
import { TourGuideAuxiliary } from './TourGuideAuxiliary';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { TourGuideAuxiliaryStep } from './TourGuideAuxiliaryStep';
import { TourHost } from './TourHost';

const SCREEN = 'gallery';

const feature = (steps: TourFeature['steps']): TourFeature => ({ id: 7, featureName: 'new', screenName: SCREEN, modalName: null, steps });

const ofPage = feature([
  { elementName: 'more', stepNumber: 3, title: 'همه در یک جا', description: 'از اینجا به کارهای دیگر این سپرده می‌رسید.' },
  { elementName: 'balance', stepNumber: 1, title: 'موجودی', description: 'مبلغ قابل برداشت: همان که اکنون می‌توانید خرج کنید.' },
  { elementName: 'edit', stepNumber: 2, title: 'ویرایش نام', description: 'برای سپرده خود نامی بگذارید که زود بشناسید.' },
  { elementName: 'absent', stepNumber: 4, title: 'هرگز دیده نمی‌شود' },
]);

const Tours = ({ first, children }: { first: TourFeature; children: ReactNode }) => {
  const [features, setFeatures] = useState<readonly TourFeature[]>([first]);
  const tours = useMemo(() => ({ features, getFeatures: () => undefined, markAsRead: () => setFeatures([]) }), [features]);
  return (
    <TourGuideAuxiliaryContext value={tours}>
      <View style={styles.screen}>
        <TourHost>{children}</TourHost>
      </View>
    </TourGuideAuxiliaryContext>
  );
};

const Page = () => {
  const scroller = useRef<ScrollView>(null);
  const [presses, setPresses] = useState(0);
  return (
    <Tours first={ofPage}>
      <TourGuideAuxiliary screen={SCREEN} scrollViewRef={scroller} />
      <ScrollView ref={scroller} contentContainerStyle={styles.page}>
        <View style={[Common.cardContainer, styles.row]}>
          <TourGuideAuxiliaryStep screen={SCREEN} elementName="balance" maskOffset={8}>
            <View style={styles.wide}>
              <CustomText textMessage="۱۲۸٬۴۵۰٬۰۰۰ ریال" />
            </View>
          </TourGuideAuxiliaryStep>
          <TourGuideAuxiliaryStep screen={SCREEN} elementName="Edit" maskOffset={8}>
            <Press onPress={() => setPresses((before) => before + 1)} style={styles.press}>
              <CustomText textMessage={`ویرایش ${presses || ''}`} color={Colors.primary} />
            </Press>
          </TourGuideAuxiliaryStep>
        </View>
        <View style={styles.room} />
        <TourGuideAuxiliaryStep screen={SCREEN} elementName="more">
          <View style={[Common.cardContainer, styles.row]}>
            <CustomText textMessage="سایر موارد" />
          </View>
        </TourGuideAuxiliaryStep>
      </ScrollView>
    </Tours>
  );
};

export const states = { page: Page };

const styles = StyleSheet.create({
  screen: { flex: 1, minHeight: 640, overflow: 'hidden', backgroundColor: Colors.background },
  page: { padding: SPACE_AROUND.medium },
  row: { ...Common.rowDirection, gap: SPACE_AROUND.medium, paddingVertical: SPACE_AROUND.medium },
  wide: { flex: 1 },
  press: { minHeight: 44, justifyContent: 'center' },
  room: { height: 900 },
});
