import { screen } from '@testing-library/react-native';
import { StyleSheet, type StyleProp } from 'react-native';
import * as yoga from 'yoga-layout/load';
import { measureText } from './measureText';
import { WINDOW } from './standins/sizes';

export type Style = Record<string, unknown>;
type Node = ReturnType<Awaited<ReturnType<typeof yoga.loadYoga>>['Node']['create']>;

/** What the test renderer keeps of a view or, if `text` is set, of a text. */
interface Host {
  type: string;
  props: Record<string, unknown>;
  children: Host[];
  text?: string;
  /** Hidden by React while a sibling is suspended. */
  isHidden: boolean;
}

/** A view with the position that it has on a phone, relative to its parent's upper left corner. */
export interface Box {
  /** The view itself: the same object in every layout. */
  host: Host;
  style: Style;
  x: number;
  y: number;
  width: number;
  height: number;
  /** Only texts and text fields have one. */
  text?: string;
  inner: Box[];
}

const SIZE = /^(flex|flexGrow|flexShrink|flexBasis|aspectRatio|(min|max)?(width|height))$/i;
const WORDS: Record<string, object> = {
  AlignContent: yoga.Align,
  AlignItems: yoga.Align,
  AlignSelf: yoga.Align,
  Display: yoga.Display,
  FlexDirection: yoga.FlexDirection,
  FlexWrap: yoga.Wrap,
  JustifyContent: yoga.Justify,
  Overflow: yoga.Overflow,
  PositionType: yoga.PositionType,
};
const GAPS: Record<string, unknown> = { gap: yoga.Gutter.All, rowGap: yoga.Gutter.Row, columnGap: yoga.Gutter.Column };
const EDGE = /^(margin|padding|border|)(Top|Bottom|Start|End|Left|Right|Horizontal|Vertical|)(Width|)$/i;
// Phones swap left and right in Persian.
const EDGES: Record<string, unknown> = { ...yoga.Edge, '': yoga.Edge.All, Left: yoga.Edge.Start, Right: yoga.Edge.End };

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Yoga has a setter for each style: `setMinWidth(40)`, `setFlexWrap(Wrap.Wrap)`, `setPadding(Edge.Top, 8)`. */
const setStyle = (node: Node, style: Style) => {
  const call = (setter: string, ...values: unknown[]) =>
    (node as unknown as Record<string, (...values: unknown[]) => void>)[`set${setter}`]!(...values);

  for (const [name, value] of Object.entries(style)) {
    if (value == null) continue;
    const setter = name === 'position' ? 'PositionType' : capital(name);
    const words = WORDS[setter] as Record<string, unknown> | undefined;
    const [, kind = '', edge = '', isWidth] = EDGE.exec(name) ?? [];
    if (SIZE.test(name)) call(setter, value);
    else if (words) call(setter, words[String(value).split('-').map(capital).join('')]);
    else if (name in GAPS) call('Gap', GAPS[name], value);
    else if ((kind || edge) && (kind === 'border') === Boolean(isWidth))
      call(capital(kind) || 'Position', EDGES[capital(edge)], value);
  }
};

export const isScroller = ({ type }: Host) => type === 'RCTScrollView';
const isText = ({ type }: Host) => type === 'Text' || type === 'TextInput';

const textIn = ({ text, props, children }: Host): string =>
  text ?? (children.map(textIn).join('') || String(props.value || props.placeholder || ''));

const flatten = (style: unknown) => (StyleSheet.flatten(style as StyleProp<object>) ?? {}) as Style;

/**
 * The styles of a view, including those that React Native itself adds to some views. Its mocks for Jest leave these
 * out.
 */
const styleOf = (host: Host, parent?: Host): Style => {
  const { type, props, isHidden } = host;
  const own = flatten(props.style);
  if (isHidden) return { display: 'none' };
  if (type === 'Modal') return { ...StyleSheet.absoluteFill };
  if (type === 'RCTRefreshControl') return { position: 'absolute' };
  const directionIn = (scroller: Host) => (scroller.props.horizontal ? 'row' : 'column');
  if (isScroller(host))
    return { flexGrow: 1, flexShrink: 1, flexDirection: directionIn(host), ...own, overflow: 'scroll' };
  if (parent && isScroller(parent))
    return { flexDirection: directionIn(parent), ...flatten(parent.props.contentContainerStyle) };
  return own;
};

/** Whether the views inside are left out: they have no position of their own, or are covered by another page. */
const isLeaf = (host: Host) =>
  isText(host) || host.type.startsWith('RNSVG') || (host.type === 'RNSScreen' && host.props['aria-hidden'] === true);

/**
 * The views themselves, read from React's internal tree. What the testing library offers is a new copy each time, or
 * far slower.
 */
const drawnHosts = () => {
  interface Fiber {
    return: Fiber | null;
    stateNode: { containerInfo: { children: Host[] } };
  }
  let fiber = (screen.UNSAFE_root as unknown as { _fiber: Fiber })._fiber;
  while (fiber.return) fiber = fiber.return;
  return fiber.stateNode.containerInfo.children;
};

const loading = yoga.loadYoga();

/**
 * Lays out everything that is rendered, with the layout engine of the phones. Only the widths of texts are estimated.
 */
export const layOut = async (): Promise<Box> => {
  const { Node, Config } = await loading;
  const config = Config.create();
  // React Native uses the same setting.
  config.setErrata(yoga.Errata.All);
  config.setPointScaleFactor(WINDOW.scale);

  const build = (host: Host, parent?: Host): { node: Node; read: () => Box } => {
    const node = Node.create(config);
    const style = styleOf(host, parent);
    setStyle(node, style);
    const text = isText(host) ? textIn(host) : undefined;
    if (text !== undefined) node.setMeasureFunc(measureText(text, style, host.props.numberOfLines));
    const views = isLeaf(host) ? [] : host.children.filter((child) => child.text === undefined);
    const inner = views.map((view) => build(view, host));
    inner.forEach((view, index) => node.insertChild(view.node, index));
    const read = () => {
      const { left: x, top: y, width, height } = node.getComputedLayout();
      return { host, style, text, x, y, width, height, inner: inner.map((view) => view.read()) };
    };
    return { node, read };
  };

  const { width, height } = WINDOW;
  const root = build({ type: 'View', props: { style: { width, height } }, children: drawnHosts(), isHidden: false });
  root.node.calculateLayout(width, height, yoga.Direction.RTL);
  const box = root.read();
  root.node.freeRecursive();
  config.free();
  return box;
};
