import { Path, Svg } from '@/platform/svg';

interface Props {
  /** The width and height of the SVG. The ring lies in its middle. */
  size: number;
  /** The ring's radius, measured to the middle of its line. */
  radius: number;
  width: number;
  color: string;
  trackWidth?: number;
  trackColor: string;
  /** How much of the ring is filled, clockwise from the top: 0 to 1. */
  share: number;
  /** Ends the filled part with a straight edge instead of a round one. */
  flat?: boolean;
}

/** A ring that is partly filled, over a full ring in another colour. */
export const Ring = ({ size, radius, width, color, trackWidth = width, trackColor, share, flat = false }: Props) => {
  const length = 2 * Math.PI * radius;
  const line = `M${size / 2} ${size / 2 - radius}a${radius} ${radius} 0 1 1 0 ${2 * radius}a${radius} ${radius} 0 1 1 0 ${-2 * radius}`;
  return (
    <Svg width={size} height={size}>
      <Path d={line} fill="none" stroke={trackColor} strokeWidth={trackWidth} />
      {/* With its round ends, even an empty line would show as a dot. */}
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
