import { Path, Svg } from '@/ui/icons/svgElements';
import { Palette } from '@/ui/theme/palette';

/** The mark of the splash, drawn here because it must be there without a network. */
export function StartMark() {
  return (
    <Svg width={96} height={96} viewBox="0 0 24 24" aria-hidden>
      <Path
        d="M12 4C7.6 4 4 6.9 4 10.6c0 2.2 1.2 4 3.1 5.3-.1 1.2-.6 2.2-1.4 3 1.8-.2 3.2-.9 4.3-1.9.6.1 1.3.2 2 .2 4.4 0 8-2.9 8-6.6S16.4 4 12 4z"
        fill={Palette.pink._70}
      />
      <Path
        d="M8.9 9.2l2.9 4 3.7-5"
        fill="none"
        stroke={Palette.base._0}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
