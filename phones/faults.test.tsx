// Tests the checks themselves: each of these components works in a browser but not on a phone, and must be reported.
import { useEffect, useState, type ComponentType } from 'react';
import { Animated, Pressable, ScrollView, Text, View, type ViewStyle } from 'react-native';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { drawState } from './drawState';

const styled = (style: object) => () => <View style={[{ flex: 1 }, style as ViewStyle]} />;

const withEffect = (effect: () => void) => () => {
  useEffect(effect, [effect]);
  return null;
};

const Growing = () => {
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => Animated.timing(height, { toValue: 40, useNativeDriver: true }).start(), [height]);
  return <Animated.View style={{ height }} />;
};

const BehindAPress = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <Pressable role="button" onPress={() => setOpen(true)}>
      {isOpen && 'opened'}
    </Pressable>
  );
};

const BehindALayout = () => {
  const [width, setWidth] = useState(0);
  return <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>{width > 0 && 'measured'}</View>;
};

/**
 * A percentage of an unknown height. Browsers ignore it. Phones take it from the height of the whole page, which then
 * can't grow.
 */
const AsHighAsThePage = () => (
  <ScrollView>
    <View style={{ height: 500 }} />
    <View style={{ flexDirection: 'row' }}>
      <View>
        <View style={{ minHeight: '100%' }} />
      </View>
    </View>
    <Text>below</Text>
  </ScrollView>
);

const none: string[] = [];

test.each<[string, ComponentType, RegExp]>([
  ['bare text', () => <View>hello</View>, /Text outside a text: "hello"/],
  ['a bare 0', () => <View>{none.length && <Text>some</Text>}</View>, /Text outside a text: "0"/],
  ['a size with a unit', styled({ marginTop: '10px' }), /marginTop: '10px'/],
  ['a size that is no number', styled({ width: NaN }), /width: NaN/],
  ['a fixed position', styled({ position: 'fixed' }), /position: 'fixed'/],
  ["a browser's style", styled({ whiteSpace: 'nowrap' }), /whiteSpace/],
  ["a browser's colour", styled({ backgroundColor: 'var(--ground)' }), /backgroundColor/],
  ['a text without a colour', () => <Text style={{ color: 'transparent' }}>code</Text>, /color: 'transparent'/],
  ['a bad transform', styled({ transform: [{ rotate: 90 }] }), /transform/],
  ['the document', withEffect(() => void document.title), /document is not defined/],
  ["the window's events", withEffect(() => window.addEventListener('resize', () => undefined)), /addEventListener/],
  ['a height on the native driver', Growing, /'height' is not supported/],
  [
    'a file that throws when it is loaded',
    lazyScreen(async () => ({ default: styled(document.body.style) })),
    /document/,
  ],
  ['what lies beneath the page', AsHighAsThePage, /"below" into sight/],
  ["what lies under the phone's bar", () => <Text style={{ marginTop: 600 }}>covered</Text>, /"covered" into sight/],
  ['a fault that a press brings out', BehindAPress, /"opened"/],
  ['a fault that a layout brings out', BehindALayout, /"measured"/],
])('%s is found', async (_, Faulty, fault) => {
  expect(await drawState(Faulty)).toContainEqual(expect.stringMatching(fault));
});
