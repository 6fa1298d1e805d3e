import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { CustomImage, CustomText, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { IranSans } from '@/theme/fonts';
import { Images } from '@/theme/images';
import type { PlateLetter } from './plate';

interface Props extends ViewProps {
  height: number;
  /** The two digits under the word "ایران". */
  region: ReactNode;
}

/** The frame and the colours of a number plate. Its `children` run from left to right, as on the car. */
export const PlateFrame = ({ height, region, children, style, ...view }: Props) => {
  const line = height / 28;
  return (
    <View {...view} style={[styles.plate, { height, borderWidth: line, borderRadius: height / 7 }, style]}>
      <CustomImage source={Images.plateImage} width={height / 2} height="100%" resizeMode="cover" />
      {children}
      <View style={[styles.region, { width: height, borderEndWidth: line, paddingTop: height / 14 }]}>
        <Svg name="IranWord" width={height / 2} height={height / 4.5} />
        {region}
      </View>
    </View>
  );
};

/** A text on a plate. It ignores the font size that the customer has chosen. */
export const Stamped = ({ text, size }: { text?: string; size: number }) => (
  <CustomText
    textMessage={text}
    fontFamily={IranSans.demiBold}
    fontSize={size}
    customFontSizeRatio={1}
    textStyle={{ lineHeight: Math.round(size * 1.5) }}
  />
);

export const Letter = ({ letter, size }: { letter?: PlateLetter; size: number }) =>
  letter?.icon ? (
    <Svg name={letter.icon} size={size * 1.2} stroke={Colors.dark} />
  ) : (
    <Stamped text={letter?.title} size={size} />
  );

const styles = StyleSheet.create({
  plate: { flexDirection: 'row-reverse', overflow: 'hidden', borderColor: Colors.dark, backgroundColor: Colors.light },
  region: { alignItems: 'center', borderColor: Colors.dark },
});
