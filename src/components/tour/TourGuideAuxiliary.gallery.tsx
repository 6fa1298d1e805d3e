/*
 * Shows two tours on one page with local data in place of the bank's. Tours provides the features
 * and the current route, and Page wraps the elements that the steps point at. A TourGuideAuxiliary
 * starts the tour of the page, and its onStop mounts a second one for the action bar. A feature
 * that has been shown leaves the list, so its tour doesn't start again until the page is mounted
 * anew.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useMemo, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HorizontalMenu, type MenuItem } from '@/components/actionbar/HorizontalMenu';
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

/**
 * The route, both features and both TourGuideAuxiliary components use this one name, by which a
 * feature is matched to its screen.
 */
const SCREEN = 'gallery';

/**
 * Ties the bar's feature to its tour and its menu: it is the modalName of the one and the tourKey
 * of the others.
 */
const BAR = 'actions';

/**
 * The steps are listed as 3, 1, 2, 4, so the order of the list differs from that of stepNumber.
 * The page writes "edit" as "Edit", and has no element called "absent".
 */
const ofPage: TourFeature = {
  id: 7,
  featureName: 'page',
  screenName: SCREEN,
  modalName: null,
  steps: [
    {
      elementName: 'more',
      stepNumber: 3,
      title: 'همه در یک جا',
      description: 'از اینجا به کارهای دیگر این سپرده می‌رسید.',
    },
    {
      elementName: 'balance',
      stepNumber: 1,
      title: 'موجودی',
      description: 'مبلغ قابل برداشت: همان که اکنون می‌توانید خرج کنید.',
    },
    {
      elementName: 'edit',
      stepNumber: 2,
      title: 'ویرایش نام',
      description: 'برای سپرده خود نامی بگذارید که زود بشناسید.',
    },
    { elementName: 'absent', stepNumber: 4, title: 'هرگز دیده نمی‌شود' },
  ],
};

/**
 * Has the same screenName as the page's feature; modalName, which is null there, tells the two
 * apart.
 */
const ofBar: TourFeature = {
  id: 8,
  featureName: 'bar',
  screenName: SCREEN,
  modalName: BAR,
  steps: [
    { elementName: 'withdraw', stepNumber: 1, title: 'برداشت', description: 'پول این سپرده را جابه‌جا کنید.' },
    { elementName: 'share', stepNumber: 2, title: 'اشتراک‌گذاری', description: 'شماره سپرده را برای دیگران بفرستید.' },
  ],
};

/**
 * The two actions with a step are the first and the last of five, so the bar has to scroll between
 * them where it doesn't fit.
 */
const actions: readonly MenuItem[] = [
  { title: 'برداشت از سپرده', icon: 'ArrowDown', tourGuideElementName: 'withdraw' },
  { title: 'واریز به سپرده', icon: 'ArrowUp' },
  { title: 'کپی شماره سپرده', icon: 'CopyDeposit' },
  { title: 'کپی شماره شبا', icon: 'IR' },
  { title: 'اشتراک گذاری', icon: 'Share', tourGuideElementName: 'share' },
];

const Tours = ({ children }: { children: ReactNode }) => {
  // The bar's feature comes first here, yet the page's tour runs first, because the bar's
  // TourGuideAuxiliary isn't mounted until then.
  const [features, setFeatures] = useState<readonly TourFeature[]>([ofBar, ofPage]);
  // TourGuideAuxiliary has markAsRead among the dependencies of its effect, whose cleanup ends the
  // tour. A new function at every render would cut a running tour short, so the value changes only
  // with the features.
  const tours = useMemo(() => {
    // Compares by identity, so it needs the very object from the list, not a copy.
    const markAsRead = (seen: TourFeature) => setFeatures((known) => known.filter((feature) => feature !== seen));
    return { features, getFeatures: () => undefined, markAsRead };
  }, [features]);
  return (
    <TourGuideAuxiliaryContext value={tours}>
      <NavigationRouteContext value={{ key: SCREEN, name: SCREEN }}>
        <View style={styles.screen}>
          <TourHost>{children}</TourHost>
        </View>
      </NavigationRouteContext>
    </TourGuideAuxiliaryContext>
  );
};

/** A page whose action bar has its own tour, which starts after that of the page. */
const Page = () => {
  // Each ref goes both to a scroll view and to its tour, which scrolls that view to the elements.
  const page = useRef<ScrollView>(null);
  const bar = useRef<ScrollView>(null);
  // Makes it visible on the label whether a press reached the button. Zero is left out.
  const [presses, setPresses] = useState(0);
  // Set after the page's tour, and also if the page has nothing new, since onStop is called in
  // both cases.
  const [isBarNext, setIsBarNext] = useState(false);
  return (
    <Tours>
      <TourGuideAuxiliary screen={SCREEN} scrollViewRef={page} onStop={() => setIsBarNext(true)} />
      {isBarNext && <TourGuideAuxiliary screen={SCREEN} tourKey={BAR} scrollViewRef={bar} horizontal />}
      <HorizontalMenu menus={actions} tourKey={BAR} scrollViewRef={bar} />
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <View style={[Common.cardContainer, styles.row]}>
          <TourGuideAuxiliaryStep elementName="balance" maskOffset={8}>
            <View style={styles.wide}>
              <CustomText textMessage="۱۲۸٬۴۵۰٬۰۰۰ ریال" />
            </View>
          </TourGuideAuxiliaryStep>
          <TourGuideAuxiliaryStep elementName="Edit" maskOffset={8}>
            <Press onPress={() => setPresses((before) => before + 1)} style={styles.press}>
              <CustomText textMessage={`ویرایش ${presses || ''}`} color={Colors.primary} />
            </Press>
          </TourGuideAuxiliaryStep>
        </View>
        <View style={styles.room} />
        <TourGuideAuxiliaryStep elementName="more">
          <View style={[Common.cardContainer, styles.row]}>
            <CustomText textMessage="سایر موارد" />
          </View>
        </TourGuideAuxiliaryStep>
      </ScrollView>
    </Tours>
  );
};

export const states = { page: Page };

/**
 * The room of 900 puts the "more" card below the visible part of a screen 640 high, so the tour
 * has to scroll to it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, minHeight: 640, overflow: 'hidden', backgroundColor: Colors.background },
  page: { padding: SPACE_AROUND.medium, paddingBottom: 64 },
  row: { ...Common.rowDirection, gap: SPACE_AROUND.medium, paddingVertical: SPACE_AROUND.medium },
  wide: { flex: 1 },
  press: { minHeight: 44, justifyContent: 'center' },
  room: { height: 900 },
});
