import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props extends ViewProps {
  /** The grab bar above the header. */
  indicator?: boolean;
  /** A string is shown as a centred title. */
  children?: ReactNode;
}

/** The top of a sheet, which the customer drags to move it. */
export const HeaderHandle = memo(({ indicator = true, children, style, ...others }: Props) => (
  <View {...others} style={[styles.area, style]}>
    <View style={styles.line} />
    {indicator && <View style={styles.bar} />}
    {typeof children === 'string' ? (
      <CustomText
        role="heading"
        textMessage={children}
        fontFamily={VazirFont.bold}
        fontSize={FontSize.xLarge}
        style={styles.title}
        centred
      />
    ) : (
      children
    )}
  </View>
));

const styles = StyleSheet.create({
  area: { zIndex: 1 },
  // Hidden by the header's own line, if it has one.
  line: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 1, backgroundColor: 'rgba(0, 0, 0, 0.075)' },
  bar: {
    alignSelf: 'center',
    width: 32,
    height: 4,
    borderRadius: 2,
    marginVertical: SPACE_AROUND.small,
    backgroundColor: Colors.shadow,
  },
  title: { paddingHorizontal: SPACE_AROUND.medium, paddingVertical: SPACE_AROUND.small },
});
