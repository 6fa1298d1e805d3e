import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { scrolledFromStart } from '@/components/banner/scrolled';
import { Svg } from '@/components/icon/Svg';
import { SidewaysScroll } from '@/components/sideways/SidewaysScroll';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

type Props = Pick<ComponentProps<typeof SidewaysScroll>, 'ref' | 'bounces' | 'contentContainerStyle' | 'children'>;

const ARROW = 16;

/** An item can end exactly at the edge of the screen, so an arrow tells that more of them follow. */
export const ScrollingRow = (props: Props) => {
  const [width, setWidth] = useState(Infinity);
  const [contentWidth, setContentWidth] = useState(0);
  const [scrolled, setScrolled] = useState(0);
  // The last item's padding may stay out of sight.
  const hasMore = contentWidth - width - scrolled > SPACE_AROUND.medium;

  return (
    <View>
      <SidewaysScroll
        {...props}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        onScroll={({ nativeEvent }) => setScrolled(scrolledFromStart(nativeEvent))}
      />
      {hasMore && (
        <View testID="more-actions" style={styles.arrow}>
          <Svg name="ArrowLeft" width={ARROW} height={ARROW} stroke={Colors.lightDark} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // Level with the items' icons.
  arrow: { position: 'absolute', top: 6, end: 0, padding: 4, backgroundColor: Colors.light, pointerEvents: 'none' },
});
