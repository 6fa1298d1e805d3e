import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { Images, type ImageKey } from '@/theme/images';

const names = Object.keys(Images) as ImageKey[];

const Sheet = ({ ground, color }: { ground: string; color: string }) => (
  <ScrollView contentContainerStyle={[styles.sheet, { backgroundColor: ground }]}>
    {names.map((name) => (
      <View key={name} style={styles.cell}>
        <Image source={Images[name]} resizeMode="contain" style={styles.picture} />
        <Text style={[styles.name, { color }]}>{name}</Text>
      </View>
    ))}
  </ScrollView>
);

export const states = {
  'on white': () => <Sheet ground={Colors.light} color={Colors.lightDark} />,
  'on the page': () => <Sheet ground={Colors.background} color={Colors.lightDark} />,
  'on green': () => <Sheet ground={Colors.secondary} color={Colors.light} />,
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', padding: 8, paddingBottom: 56 },
  cell: { width: '33.3%', alignItems: 'center', padding: 6 },
  picture: { width: '100%', height: 90 },
  name: { fontSize: 8 },
});
