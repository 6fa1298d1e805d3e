import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomImage } from '@/components/image/CustomImage';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

/** Either the name of what couldn't be loaded, which the box makes a sentence of, or the title of a widget on Home. */
type Subject = { missing: string; text?: undefined } | { text: string | undefined; missing?: undefined };

type Props = Subject & {
  /** Loads it again. */
  getData?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Shown in place of data that couldn't be loaded. */
export const ErrorWidgetContainer = ({ missing, text, getData, style }: Props) => {
  // What took away the data may keep away the picture too.
  const [hasPicture, setHasPicture] = useState(true);
  return (
    <View role="alert" style={[Common.cardContainer, styles.box, style]}>
      {hasPicture && (
        <CustomImage
          source={Images.error}
          width={115}
          height={83}
          onError={() => setHasPicture(false)}
          style={styles.picture}
        />
      )}
      {!!(missing ?? text) && (
        <CustomText textMessage={missing ? `${missing} دریافت نشد.` : text} color={Colors.lightDark} thin centred />
      )}
      <CustomText textMessage="یه چیزی سرجاش نیست!" color={Colors.lightDark} thin fontSize={FontSize.xxSmall} centred />
      <Press
        onPress={getData}
        wide
        aria-label={['تلاش مجدد', missing ?? text].filter(Boolean).join('، ')}
        style={styles.retry}
      >
        <Svg name="Refresh" width={16} height={18} stroke={Colors.lightDark} />
      </Press>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  picture: { marginBottom: SPACE_AROUND.small },
  retry: {
    position: 'absolute',
    top: SPACE_AROUND.medium,
    start: SPACE_AROUND.medium,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.background,
  },
});
