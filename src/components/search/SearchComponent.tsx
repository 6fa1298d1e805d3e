import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { CommonInput } from '@/components/input/CommonInput';
import { darkenColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** How far the page has been scrolled down since it was last scrolled up, from 0 to 50. */
  clampedScroll: ReturnType<typeof Animated.diffClamp>;
  text: string;
  onSearch: (text: string) => void;
}

const FILL = darkenColor(Colors.background, 0.08);

/** A search field that lies over a page and hides while the customer scrolls down, except while it has the focus. */
export const SearchComponent = ({ clampedScroll, text, onSearch }: Props) => {
  const [givesWay] = useState(() => new Animated.Value(1));
  const [look] = useState(() => {
    const away = Animated.multiply(clampedScroll, givesWay);
    return {
      opacity: away.interpolate({ inputRange: [0, 10], outputRange: [1, 0], extrapolate: 'clamp' }),
      transform: [{ translateY: Animated.multiply(away, -5) }],
    };
  });

  return (
    <Animated.View
      onFocus={() => givesWay.setValue(0)}
      onBlur={() => givesWay.setValue(1)}
      style={[styles.field, look]}
    >
      <CommonInput
        value={text}
        onChangeText={onSearch}
        placeholder="جستجو"
        icon="Search"
        hasClose
        backgroundColor={FILL}
        inputStyle={styles.text}
        style={styles.input}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  field: {
    position: 'absolute',
    zIndex: 3,
    top: SPACE_AROUND.medium,
    start: SPACE_AROUND.medium,
    end: SPACE_AROUND.medium,
  },
  input: { marginBottom: SPACE_AROUND.xSmall },
  text: { fontSize: FontSize.medium },
});
