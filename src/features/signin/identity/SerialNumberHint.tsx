import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, TitledSheet, type SheetHandle } from '@/components';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

/** Shows where the serial number is on the national card. */
export const SerialNumberHint = ({ getModalRef }: { getModalRef: (sheet: SheetHandle) => void }) => (
  <TitledSheet
    getRef={getModalRef}
    accessibilityLabel="راهنمای سریال کارت ملی"
    snapPoints={['50%']}
    scrollable={false}
    enablePanDownToClose={false}
  >
    <View style={styles.content}>
      <CustomImage source={Images.iDCard} width={200} height={142} style={styles.picture} />
      <CustomText
        textMessage="شماره سریال پشت کارت ملی (طبق تصویر بالا) خود را وارد کنید."
        thin
        textStyle={styles.words}
      />
    </View>
  </TitledSheet>
);

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.medium,
    padding: SPACE_AROUND.medium,
  },
  // On a short screen the picture shrinks to leave space for the text.
  picture: { flexShrink: 1 },
  words: { textAlign: 'center', lineHeight: 22 },
});
