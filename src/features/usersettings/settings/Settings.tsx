/*
 * Shows the settings that apply to this customer and this device, and opens whatever a pressed row
 * stands for. The store and the biometry check feed `checkSettingItems`, which returns the
 * sections to draw. A press comes back through `onSettingItemPress`, which either navigates or
 * selects the item for the one sheet that all modal rows share. Signing out and fetching the
 * credit report are locked requests, each with its own loading view.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AccessToProfile, GreenHeader, Loading, TitledSheet, TourGuideAuxiliary, type SheetHandle } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { getSupportedBiometryType } from '@/core/storage/keychain';
import { getBoughtReport } from '@/features/extraservices';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { MyDevices } from '../devices/MyDevices';
import { TitledCard } from '../TitledCard';
import { checkSettingItems, SETTING_ITEMS_KEYS_FOR_MODALS, type SettingItem } from './categories';
import { FontSizeComponent } from './FontSizeComponent';
import { SettingFooter } from './SettingFooter';
import { SettingItems } from './SettingItems';
import { signOut } from './signOut';

const { LIST_OF_MY_DEVICES, CHANGE_FONT_SIZE } = SETTING_ITEMS_KEYS_FOR_MODALS;

export const Settings = ({ navigation }: ScreenProps<'settings'>) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  const hasCif = useAppSelector((state) => Boolean(state.user.cif));
  const updateVersion = useAppSelector((state) => state.settings.updateVersion);
  const inset = useAppSelector((state) => state.app.bottom);
  // False as long as there is no data, so the biometric row is missing until the device has
  // answered.
  const hasBiometry = Boolean(useLoad(getSupportedBiometryType).data);
  const [logout, isLeaving] = useLockedRequest(signOut);
  const scroller = useRef<ScrollView>(null);

  const sheet = useRef<SheetHandle>(null);
  // Stays set after the sheet is dismissed, since `closeModal` only hides the sheet. Title, snap
  // points and content of the sheet all come from it.
  const [selected, setSelected] = useState<SettingItem>();
  // Runs after the render that gave the sheet its new title and content, so it doesn't open with
  // those of the previous row. On the first render nothing is selected and the sheet stays closed.
  useEffect(() => {
    if (selected) sheet.current?.present();
  }, [selected]);
  const closeModal = () => sheet.current?.dismiss();

  const [openCreditReport, isFetchingReport] = useLockedRequest(async () => {
    const report = await getBoughtReport();
    // The customer may have left the settings during the request. Navigating then would pull them
    // away from the screen they chose.
    if (!navigation.isFocused()) return;
    // A report that was already bought is shown directly; without one, the customer starts at the
    // ranking's own first screen.
    if (report) navigate(ROUTE_NAMES.rankingOfIraniansFinal, { data: report });
    else navigate(ROUTE_NAMES.rankingOfIraniansContainer);
  });

  // The order of the cases matters: the ranking row has a screen too, but must first ask for a
  // bought report. The `in` check then tells screens with parameters from those without: "aboutUs"
  // passes `{ title: 'about' }`, "tesmo" passes nothing.
  const onSettingItemPress = (item: SettingItem) => {
    const { screen } = item;
    // A copy is a new object, so that pressing the same row again opens its sheet again.
    if (!screen) setSelected({ ...item });
    else if (screen.name === ROUTE_NAMES.rankingOfIraniansContainer) void openCreditReport();
    else if ('params' in screen) navigate(screen.name, screen.params);
    else navigate(screen.name);
  };

  return (
    <View style={styles.page}>
      <TourGuideAuxiliary scrollViewRef={scroller} />
      <GreenHeader headerTitle="تنظیمات" hasBack />
      <View style={styles.body}>
        <AccessToProfile start="settingPage" style={Common.noShadow} />
        <ScrollView
          ref={scroller}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: inset + SPACE_AROUND.medium }]}
        >
          {checkSettingItems({ permissions, hasCif, hasBiometry, updateVersion }).map(({ title, data }) => (
            <TitledCard key={title} title={title}>
              {data.map((item) => (
                <SettingItems key={item.id} item={item} onPress={onSettingItemPress} />
              ))}
            </TitledCard>
          ))}
          <SettingFooter logout={logout} />
        </ScrollView>
        {isFetchingReport && <Loading />}
      </View>
      <TitledSheet ref={sheet} title={selected?.title} {...selected?.modal} backgroundColor={Colors.background}>
        {selected?.id === LIST_OF_MY_DEVICES && <MyDevices />}
        {selected?.id === CHANGE_FONT_SIZE && <FontSizeComponent onPress={closeModal} />}
      </TitledSheet>
      {isLeaving && <Loading />}
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
});
