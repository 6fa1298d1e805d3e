/*
 * Loads the gift categories and lists their designs under a row of chips, until one is previewed,
 * confirmed and passed to the phone number step. Pressing a tile opens the sheet; confirming
 * closes it and loads the animation's file before navigating. Both steps raise the counter
 * newestChoice, so a download that finishes late can't act for a design that was given up. Loading
 * also puts the configuration into the store, where the later steps read it.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FilterMenu, Frame, Loading, type SheetHandle } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import { getDigitalGift } from '@/core/statestore/digitalGift/actions';
import { store } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { PresentApi } from '../api';
import { getDesignAnimation } from '../parts/designFiles';
import { GiftPreviewList } from '../parts/GiftPreviewList';
import type { GiftTemplate } from '../types';
import { chipsOf, designsOf, textsOf } from './designs';
import { GiftDesignConfirmSheet } from './GiftDesignConfirmSheet';
import { SendHeader } from './SendLayout';

/**
 * Splits the answer: the categories are returned to the screen, and the rest is stored with
 * giftTexts rebuilt as lists of texts by category name. If there are no categories, nothing is
 * dispatched and the store keeps what it had.
 */
async function loadCategories() {
  const { categories: listed, ...config } = (await PresentApi.getPresentConfig()).data;
  const categories = recordsIn(listed);
  if (categories.length) store.dispatch(getDigitalGift({ ...config, giftTexts: textsOf(categories) }));
  return categories;
}

/** Adds the animation's file, so that the later steps needn't load it again. */
const withItsFile = async (design: GiftTemplate): Promise<GiftTemplate> =>
  design.animationType === 'json' && design.animation
    ? { ...design, lottieFile: await getDesignAnimation(design.animation) }
    : design;

/** The first step of sending a gift, in which its design is chosen. */
export function GiftListAnimation({ navigation }: ScreenProps<'giftListAnimations'>) {
  const { data: categories, loading, failed, reload } = useLoad(loadCategories);
  // Starts undefined rather than null, in agreement with chipsOf, which marks the first chip as
  // selected.
  const [category, setCategory] = useState<string | null>();
  const [design, setDesign] = useState<GiftTemplate>();
  // The selected flag doesn't follow category, so choosing a chip needn't rebuild the chips.
  const chips = useMemo(() => chipsOf(categories ?? []), [categories]);
  const designs = useMemo(() => designsOf(categories ?? [], category), [categories, category]);
  const sheet = useRef<SheetHandle>(null);
  // A ref, because confirm must see the current value after its await; a state variable would
  // still have the value from the render in which confirm was created.
  const newestChoice = useRef(0);
  const [isPreparing, setPreparing] = useState(false);

  const preview = (pressed: GiftTemplate) => {
    // If the file of a design chosen before is still loading, the customer no longer wants it.
    newestChoice.current += 1;
    // An outdated confirm returns before it reaches its own setPreparing(false), so the loading
    // sign must be removed here.
    setPreparing(false);
    setDesign(pressed);
    sheet.current?.present();
  };

  // Example: pressing design A sets the counter to 1 and confirming it to 2. If B is pressed
  // during the download, the counter is 3, so A's confirm finds 2 !== 3 and stops.
  const confirm = async (confirmed: GiftTemplate) => {
    const choice = ++newestChoice.current;
    setPreparing(true);
    sheet.current?.dismiss();
    // A failed download is reported instead of thrown, so the lines below still run and remove the
    // loading sign.
    const selectedTemplate = await withItsFile(confirmed).catch(reportUnlessTold);
    // Must come before setPreparing(false): a newer confirm may still be loading and needs the
    // sign.
    if (choice !== newestChoice.current) return;
    setPreparing(false);
    // If the customer has left this screen during the download, neither the next step nor the
    // toast should interrupt them elsewhere.
    if (!navigation.isFocused()) return;
    if (selectedTemplate) navigate(ROUTE_NAMES.giftGetPhoneNumber, { selectedTemplate });
    else showToast('طرح بارگذاری نشد', 'لطفا دوباره تلاش کنید یا طرح دیگری را انتخاب کنید.');
  };

  return (
    <Frame bar={<SendHeader />} scroll={false}>
      {chips.length > 0 && (
        <FilterMenu data={chips} xmlSvg onPress={({ type }) => setCategory(type)} style={styles.chips} />
      )}
      <GiftPreviewList
        data={designs}
        tileOf={({ image }, index) => ({ image, label: `طرح ${index + 1}` })}
        onItemPress={preview}
        loading={loading}
        failed={failed}
        onRetry={reload}
      />
      {isPreparing && <Loading style={styles.letsThrough} />}
      <GiftDesignConfirmSheet ref={sheet} design={design} onSubmitPress={(confirmed) => void confirm(confirmed)} />
    </Frame>
  );
}

const styles = StyleSheet.create({
  chips: { paddingTop: INNER_CARD_SPACE.medium, backgroundColor: Colors.light },
  // Another design can be chosen while the file of this one is loading.
  letsThrough: { pointerEvents: 'none' },
});
