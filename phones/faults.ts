import { format, inspect as show } from 'node:util';
import { processColor, StyleSheet, type ColorValue, type StyleProp } from 'react-native';
import { crashReports } from '@/platform/crashreports';

interface Drawn {
  type: string;
  props: Record<string, unknown>;
  children: (Drawn | string)[] | null;
}

type Attribute = true | { process?: (value: unknown) => unknown };

/** The styles that React Native passes to a phone, some with the function that reads their value. */
const ATTRIBUTES: Partial<Record<string, Attribute>> =
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

const TEXTS = ['Text', 'TextInput', 'RCTText', 'RCTVirtualText'];
const LENGTH = /^((min|max)?(width|height)|top|bottom|start|end|left|right|(margin|padding|inset).*|.*gap|flexBasis)$/i;
const NUMBER = /^(fontSize|lineHeight|letterSpacing|border.*Width|opacity|flex|flexGrow|flexShrink|zIndex)$/;
const WORDS: Partial<Record<string, readonly unknown[]>> = {
  position: ['absolute', 'relative', 'static'],
  display: ['flex', 'none', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
};

/** Styles for browsers that phones ignore. */
const HARMLESS = ['touchAction', 'contain', 'fieldSizing', 'visibility'];

const isUnderstood = (name: string, value: unknown) => {
  const attribute = ATTRIBUTES[name];
  if (!attribute) return HARMLESS.includes(name);
  if (LENGTH.test(name)) return Number.isFinite(value) || /^(auto|-?[\d.]+%)$/.test(String(value));
  if (NUMBER.test(name)) return Number.isFinite(value);
  // Android treats the colour value 0 as unset and shows the text in black.
  if (name === 'color') return Boolean(processColor(value as ColorValue));
  if (WORDS[name]) return WORDS[name].includes(value);
  try {
    return attribute === true || !attribute.process || attribute.process(value) !== undefined;
  } catch {
    return false;
  }
};

const found = new Set<string>();

const LIBRARY_FRAMES = /\n\s+at .*(node_modules|node:|<anonymous>).*/g;

export const report = (fault: string) => void found.add(fault.replace(LIBRARY_FRAMES, ''));

/** Everything that went wrong during `work`, in order: the first fault usually explains the others. */
export const faultsOf = async (work: () => Promise<void>) => {
  await work().catch((error: unknown) => report(format(error)));
  const faults = [...found];
  found.clear();
  return faults;
};

/**
 * Reports what the test renderer accepts but a phone doesn't: text outside a text component, and styles for browsers.
 */
export const inspect = (drawn: Drawn | Drawn[] | null, around = '') => {
  for (const { type, props, children } of [drawn ?? []].flat()) {
    const place = typeof props.testID === 'string' ? ` (testID "${props.testID}")` : around;
    for (const [name, value] of Object.entries(StyleSheet.flatten(props.style as StyleProp<object>) ?? {})) {
      if (value != null && !isUnderstood(name, value))
        report(`No style for phones: ${name}: ${show(value)} in <${type}>${place}`);
    }
    for (const child of children ?? []) {
      if (typeof child !== 'string') inspect(child, place);
      else if (!TEXTS.includes(type)) report(`Text outside a text: "${child}" in <${type}>${place}`);
    }
  }
};

const complain = (...parts: unknown[]) => {
  const line = format(...parts);
  // This warning of React's is about the test, not the app: a promise of the app may resolve between two steps.
  if (!line.includes('not wrapped in act(')) report(line);
};

jest.spyOn(console, 'error').mockImplementation(complain);
jest.spyOn(console, 'warn').mockImplementation(complain);
// The app catches some errors only to report them, such as a screen's file that throws when it is loaded.
jest.spyOn(crashReports, 'report').mockImplementation((error) => void complain(error));
