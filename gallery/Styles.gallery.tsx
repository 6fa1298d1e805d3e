import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Theme } from '@/theme';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';

const { Colors, Common } = Theme;
const SAMPLE = 'موجودی ۱۲۸٬۴۵۰٬۰۰۰ ریال 0123456789';

export const states = {
  colours: () => (
    <View style={styles.colours}>
      {Object.entries(Colors).map(([name, color]) => (
        <View key={name} style={styles.colour}>
          <View style={[styles.swatch, { backgroundColor: color }]} />
          <CustomText textMessage={name} fontSize={FontSize.xxSmall} />
        </View>
      ))}
    </View>
  ),
  faces: () => (
    <View style={Common.cardContainer}>
      {[...Object.values(VazirFont), ...Object.values(IranSans)].map((face) => (
        <CustomText key={face} textMessage={SAMPLE} fontFamily={face} />
      ))}
    </View>
  ),
  sizes: () => (
    <View style={Common.cardContainer}>
      {Object.values(FontSize).map((size) => (
        <CustomText key={size} textMessage={`${size}  تاورو، بانک همراه شما`} fontSize={size} />
      ))}
    </View>
  ),
  shadows: () => (
    <View style={styles.shadows}>
      {([Common.shadow, Common.smoothShadow, Common.brightenShadow, Common.noShadow] as const).map((shadow, index) => (
        <View key={index} style={[Common.cardContainer, styles.card, shadow]} />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  colours: { flexDirection: 'row', flexWrap: 'wrap' },
  colour: { width: '25%', alignItems: 'center' },
  swatch: { alignSelf: 'stretch', height: 44 },
  shadows: { gap: 32 },
  card: { height: 48 },
});
