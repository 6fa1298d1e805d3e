import type { ComponentProps, ComponentType } from 'react';
import type { ColorValue } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import type { Drawing, Shape } from './Drawing';

type SvgProps = ComponentProps<typeof Svg>;

export type Icon = ComponentType<SvgProps>;

const isColour = (value: SvgProps['fill']) => value !== undefined && value !== 'none';

function colourOf({ colour }: Shape, { fill, stroke }: SvgProps): ColorValue {
  if (colour === 'fill') return fill ?? '#000';
  if (colour === 'stroke') return stroke ?? 'none';
  return colour ?? [stroke, fill].find(isColour) ?? '#000';
}

/** The width that belongs to a height, or the reverse. If neither is given, the icon fills the surrounding box. */
const otherSide = (side: SvgProps['width'], ratio: number) =>
  typeof side === 'number' ? side * ratio : (side ?? '100%');

export function draw({ size: [width, height] = [24, 24], loose, shapes }: Drawing): Icon {
  return function DrawnIcon(props) {
    // `Svg` passes a missing size as undefined. That replaces the natural one, so the icon fills the surrounding box.
    const size = { width, height, ...props };
    return (
      <Svg
        viewBox={loose ? undefined : `0 0 ${width} ${height}`}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        {...props}
        width={size.width ?? otherSide(size.height, width / height)}
        height={size.height ?? otherSide(size.width, height / width)}
      >
        {shapes.map((shape, index) =>
          'line' in shape ? (
            <Path key={index} d={shape.line} fill="none" stroke={colourOf(shape, props)} strokeWidth={shape.width} />
          ) : (
            <Path key={index} d={shape.area} fill={colourOf(shape, props)} stroke="none" />
          ),
        )}
      </Svg>
    );
  };
}

export const drawAll = <Name extends string>(drawings: Record<Name, Drawing>) =>
  Object.fromEntries(Object.entries<Drawing>(drawings).map(([name, drawing]) => [name, draw(drawing)])) as Record<
    Name,
    Icon
  >;
