import { StyleSheet, View } from 'react-native';
import { CustomText, Press } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';

const SEGMENTS = [
  { name: 'cards', title: 'کارت‌ها' },
  { name: 'deposits', title: 'سپرده‌ها' },
] as const;

export type Segment = (typeof SEGMENTS)[number]['name'];

interface Props {
  segment: Segment;
  onChange: (segment: Segment) => void;
}

export const Tab = ({ segment, onChange }: Props) => (
  <View role="tablist" style={styles.row}>
    {SEGMENTS.map(({ name, title }) => (
      <Press
        key={name}
        role="tab"
        aria-selected={name === segment}
        onPress={() => onChange(name)}
        style={[styles.half, name === segment && styles.active]}
      >
        <CustomText
          textMessage={title}
          color={name === segment ? Colors.light : Colors.black}
          fontSize={FontSize.xSmall}
        />
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: SPACE_AROUND.medium,
    marginTop: SPACE_AROUND.medium,
    marginBottom: SPACE_AROUND.xSmall,
    borderRadius: ROUND.small,
    backgroundColor: Colors.light,
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 32, borderRadius: ROUND.small },
  active: { backgroundColor: Colors.secondary },
});
