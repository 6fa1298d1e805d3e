import { Path, Svg } from '@/platform/svg';

interface Props {
  /** Width and height of the drawing, in whose middle the ring lies. */
  size: number;
  /** That of the line's middle. */
  radius: number;
  width: number;
  color: string;
  trackWidth?: number;
  trackColor: string;
  /** How much of the ring is filled, clockwise from the top: 0 to 1. */
  share: number;
  /** The filled part ends as it would be cut, not round. */
  flat?: boolean;
}

/** A ring over its track. */
export const Ring = ({ size, radius, width, color, trackWidth = width, trackColor, share, flat = false }: Props) => {
  const length = 2 * Math.PI * radius;
  const line = `M${size / 2} ${size / 2 - radius}a${radius} ${radius} 0 1 1 0 ${2 * radius}a${radius} ${radius} 0 1 1 0 ${-2 * radius}`;
  return (
    <Svg width={size} height={size}>
      <Path d={line} fill="none" stroke={trackColor} strokeWidth={trackWidth} />
      {/* A round end would leave a dot of an empty ring. */}
      {share > 0 && (
        <Path
          d={line}
          fill="none"
          stroke={color}
          strokeWidth={width}
          strokeLinecap={flat ? 'butt' : 'round'}
          strokeDasharray={`${length * share} ${length}`}
        />
      )}
    </Svg>
  );
};
