import { StyleSheet, View } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { BottomBar } from '../statement/BottomBar';

interface Props {
  enabledFilter: boolean;
  filterMessage: string;
  onFilterIconPress: () => void;
  onClose: () => void;
}

const ICON_SIZE = 20;
const CLOSE_ICON = 16;
const ICON_CONTAINER_SIZE = 28;

/** Shows the current filter, with buttons that open its form and clear it. */
export const FilterBarDisplay = ({ enabledFilter, filterMessage, onFilterIconPress, onClose }: Props) => {
  const iconColor = enabledFilter ? Colors.light : Colors.lightDark;
  return (
    <BottomBar>
      <Press onPress={onFilterIconPress} aria-label={`فیلترها، ${filterMessage}`} style={styles.opener}>
        <Svg
          name="Filter"
          size={ICON_SIZE}
          color={iconColor}
          style={[styles.round, enabledFilter ? styles.on : styles.off]}
        />
        <CustomText
          textMessage={filterMessage}
          color={enabledFilter ? Colors.primary : Colors.lightDark}
          fontSize={FontSize.xSmall}
          numberOfLines={2}
          style={styles.message}
          centred
        />
        {!enabledFilter && <View style={styles.round} />}
      </Press>
      {enabledFilter && (
        <Press onPress={onClose} aria-label="پاک کردن فیلتر" style={styles.close}>
          <Svg name="Close" size={CLOSE_ICON} color={Colors.lightDark} />
        </Press>
      )}
    </BottomBar>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  opener: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  round: { ...centred, width: ICON_CONTAINER_SIZE, height: ICON_CONTAINER_SIZE, borderRadius: ICON_CONTAINER_SIZE / 2 },
  on: { backgroundColor: Colors.primary },
  off: { backgroundColor: Colors.light, borderWidth: 1, borderColor: Colors.shadow },
  message: { flex: 1 },
  close: { ...centred, alignSelf: 'stretch', width: 44, marginHorizontal: -SPACE_AROUND.xSmall },
});
