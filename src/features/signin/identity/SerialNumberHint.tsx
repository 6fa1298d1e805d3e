import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

/** Shows where on the national card its serial stands. */
export const SerialNumberHint = ({ getModalRef }: { getModalRef: (sheet: SheetHandle) => void }) => {
  const [sheet, setSheet] = useState<SheetHandle>();
  return (
    <NewModalSheet
      snapPoints={['50%']}
      index={0}
      indicator={false}
      enablePanDownToClose={false}
      accessibilityLabel="راهنمای سریال کارت ملی"
      headerComponent={<DetailHeader onClose={() => sheet?.dismiss()} hadDivider={false} />}
      getRef={(handle) => {
        setSheet(handle);
        getModalRef(handle);
      }}
    >
      <View style={styles.content}>
        <CustomImage source={Images.iDCard} width={200} height={142} style={styles.picture} />
        <CustomText
          textMessage="شماره سریال پشت کارت ملی (طبق تصویر بالا) خود را وارد کنید."
          fontFamily={VazirFont.thin}
          textStyle={styles.words}
        />
      </View>
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.medium,
    padding: SPACE_AROUND.medium,
  },
  // On a short screen it gives way to the words.
  picture: { flexShrink: 1 },
  words: { textAlign: 'center', lineHeight: 22 },
});
