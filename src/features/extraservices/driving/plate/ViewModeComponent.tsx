import { StyleSheet, View } from 'react-native';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { formatRawPlateNumber, splitPlateNumber } from './plate';
import { Letter, PlateFrame, Stamped } from './PlateFrame';

/** A small plate that can't be edited. */
export const ViewModeComponent = ({ plateNumber }: { plateNumber?: string }) => {
  const parts = splitPlateNumber(plateNumber);
  return (
    <PlateFrame
      accessible
      role="img"
      aria-label={formatRawPlateNumber(parts)}
      height={35}
      region={<Stamped text={parts.FOUR} size={FontSize.medium} />}
      style={styles.plate}
    >
      <View style={styles.number}>
        <Stamped text={parts.ONE} size={FontSize.xLarge} />
        <Letter letter={parts.TWO} size={FontSize.medium} />
        <Stamped text={parts.THREE} size={FontSize.xLarge} />
      </View>
    </PlateFrame>
  );
};

const styles = StyleSheet.create({
  plate: { alignSelf: 'flex-start', marginTop: INNER_CARD_SPACE.xxxSmall },
  number: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
    paddingHorizontal: INNER_CARD_SPACE.xSmall,
  },
});
