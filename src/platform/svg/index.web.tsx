import type { ComponentProps, PropsWithChildren } from 'react';
import type * as Phone from 'react-native-svg';
import { unstable_createElement } from 'react-native-web';

// Browsers render SVG themselves. The library's code would add more to the first load than all icons together.

export const Svg = ({ onPress, ...props }: ComponentProps<typeof Phone.Svg>) =>
  unstable_createElement('svg', { ...props, ...(onPress && { onClick: onPress, role: 'button', tabIndex: 0 }) });

export const Path = (props: ComponentProps<typeof Phone.Path>) => unstable_createElement('path', props);

export const Defs = (props: PropsWithChildren) => unstable_createElement('defs', props);

export const LinearGradient = (props: ComponentProps<typeof Phone.LinearGradient>) =>
  unstable_createElement('linearGradient', props);

export const Stop = (props: ComponentProps<typeof Phone.Stop>) => unstable_createElement('stop', props);
