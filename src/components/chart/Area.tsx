import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from '@/platform/svg';
import { curve, type Point } from './curve';

interface Props {
  points: Point[];
  color: string;
  /** Where the area under the line ends. */
  bottom: number;
}

/** A smooth line with a gradient of its colour below it. */
export const Area = ({ points, color, bottom }: Props) => {
  const fade = useId();
  const [first] = points;
  if (!first) return null;
  const line = curve(points);
  return (
    <>
      <Defs>
        <LinearGradient id={fade} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={0.1} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`${line}V${bottom}H${first.x}Z`} fill={`url(#${fade})`} />
      <Path d={line} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
    </>
  );
};
