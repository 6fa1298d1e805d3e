import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionHeader, CustomText, NewModalSheet, Press, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { CHARACTER, type PlateLetter } from './plate';
import { Letter } from './PlateFrame';

const TITLE = 'انتخاب حرف پلاک';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  chosen?: PlateLetter;
  getValue: (letter: PlateLetter) => void;
  onDismiss: () => void;
}

/** The sheet in which a plate's letter is picked. */
export const GetCharPlate = ({ sheet, chosen, getValue, onDismiss }: Props) => (
  <NewModalSheet
    ref={sheet}
    snapPoints={['80%']}
    indicator={false}
    pressBehavior="none"
    scrollable
    accessibilityLabel={TITLE}
    onDismiss={onDismiss}
    contentContainerStyle={styles.grid}
    headerComponent={<ActionHeader onCancel={() => sheet.current?.dismiss()} />}
  >
    <CustomText role="heading" textMessage={TITLE} fontSize={FontSize.large} style={styles.title} />
    {CHARACTER.map((row, index) => (
      <View key={index} style={styles.row}>
        {row.map((letter) => (
          <Press
            key={letter.value}
            aria-label={letter.icon ? 'معلولان و جانبازان' : letter.title}
            onPress={() => {
              getValue(letter);
              sheet.current?.dismiss();
            }}
            style={[styles.cell, letter === chosen && styles.chosen]}
          >
            <Letter letter={letter} size={FontSize.xLarge} />
          </Press>
        ))}
      </View>
    ))}
  </NewModalSheet>
);

const styles = StyleSheet.create({
  grid: { gap: SPACE_AROUND.xSmall, padding: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.large },
  title: { marginBottom: SPACE_AROUND.xSmall },
  row: { flexDirection: 'row', gap: SPACE_AROUND.xSmall },
  cell: {
    flex: 1,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
  },
  chosen: { borderColor: Colors.primary, backgroundColor: Colors.headerList },
});
