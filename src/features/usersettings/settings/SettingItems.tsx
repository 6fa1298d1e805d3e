/*
 * Draws one row of the settings screen: an icon and a title inside a step of the tour guide. A row
 * with `hasSwitch` is a plain view with the biometric switch at its end and never calls `onPress`.
 * Any other row is a button that hands its whole item to `onPress`, so that the parent decides
 * what opens.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Press, Svg, TourGuideAuxiliaryStep } from '@/components';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { DISABLE_OPACITY, INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { DeactivateBiometric } from '../biometric/DeactivateBiometric';
import type { SettingItem } from './categories';

interface Props {
  item: SettingItem;
  onPress: (item: SettingItem) => void;
}

export const SettingItems = ({ item, onPress }: Props) => {
  const { title, icon, disabled, hasSwitch, tourGuideElement } = item;
  // Shared by both branches below, so that a row looks the same whether it holds a switch or can
  // be pressed.
  const name = (
    <>
      <Svg name={icon} size={20} color={Colors.primary} />
      <CustomText {...SmallPrint} textMessage={title} style={styles.title} />
    </>
  );
  return (
    <TourGuideAuxiliaryStep elementName={tourGuideElement} maskOffset={SPACE_AROUND.medium}>
      {hasSwitch ? (
        <View style={styles.row}>
          {name}
          <DeactivateBiometric accessibilityLabel={title} />
        </View>
      ) : (
        <Press onPress={() => onPress(item)} disabled={disabled} style={[styles.row, disabled && styles.dimmed]}>
          {name}
        </Press>
      )}
    </TourGuideAuxiliaryStep>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.medium,
    minHeight: 48,
    paddingHorizontal: INNER_CARD_SPACE.large,
  },
  title: { flex: 1, alignItems: 'flex-start', paddingVertical: SPACE_AROUND.xSmall },
  dimmed: { opacity: DISABLE_OPACITY },
});
