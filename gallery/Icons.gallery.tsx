import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { Icons, type IconName } from '@/theme/icons';

const names = Object.keys(Icons) as IconName[];
const SIZES = [16, 24, 48];

const Sheet = ({ ground, color }: { ground: string; color: string }) => (
  <ScrollView contentContainerStyle={[styles.sheet, { backgroundColor: ground }]}>
    {names.map((name) => {
      const Icon = Icons[name];
      return (
        <View key={name} style={styles.cell}>
          <View style={styles.sizes}>
            {SIZES.map((size) => (
              <Icon key={size} width={size} height={size} stroke={color} fill={color} />
            ))}
          </View>
          <Text style={[styles.name, { color }]}>{name}</Text>
        </View>
      );
    })}
  </ScrollView>
);

export const states = {
  'on white': () => <Sheet ground={Colors.light} color={Colors.dark} />,
  'on the tint': () => <Sheet ground={Colors.headerList} color={Colors.primary} />,
  'on green': () => <Sheet ground={Colors.secondary} color={Colors.light} />,
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', padding: 8, paddingBottom: 56 },
  cell: { width: '33.3%', alignItems: 'center', gap: 4, paddingVertical: 8 },
  sizes: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  name: { fontSize: 8 },
});
