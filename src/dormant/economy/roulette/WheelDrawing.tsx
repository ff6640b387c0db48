import { Circle, Svg } from 'react-native-svg';

import { Palette } from '@/ui/theme/palette';

const DOTS = 22;
const DOT = 5;

const { base, pink } = Palette;

type WheelDrawingProps = {
  size: number;
  /** Must be even, since the colours alternate. */
  sectors: number;
};

/** The wheel without its labels. The first sector is at the top. */
export function WheelDrawing({ size, sectors }: WheelDrawingProps) {
  const inner = Math.max(0.9 * size, size - 32);
  const centre = size / 2;
  const middle = { cx: centre, cy: centre };
  const dotsRadius = (size + inner) / 4;
  const arc = (Math.PI * inner) / 2 / sectors;
  // A circle begins at its right side. The second sector begins half a sector after the top.
  const secondSector = 180 / sectors - 90;

  return (
    <Svg width={size} height={size}>
      <Circle {...middle} r={centre} fill={pink._100} />
      <Circle
        {...middle}
        r={dotsRadius}
        fill="none"
        stroke={base._0}
        strokeWidth={DOT}
        strokeLinecap="round"
        strokeDasharray={[0, (2 * Math.PI * dotsRadius) / DOTS]}
      />
      <Circle {...middle} r={inner / 2} fill={pink._50} />
      {/* Every second sector. The dashes are as wide as the radius. */}
      <Circle
        {...middle}
        r={inner / 4}
        fill="none"
        stroke={pink._10}
        strokeWidth={inner / 2}
        strokeDasharray={[arc, arc]}
        transform={`rotate(${secondSector} ${centre} ${centre})`}
      />
      <Circle {...middle} r={21} fill={pink._100} stroke={base._0} strokeWidth={2} />
    </Svg>
  );
}
