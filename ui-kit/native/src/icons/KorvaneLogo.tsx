/*
 * Draws a letter K from a bar and an angle. Its box is taller than wide, and its line width stays
 * 4.5.
 */
import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const KorvaneLogo = createIcon(({ color, width, height, style }) => (
  <Svg aria-hidden viewBox="0 0 20 32" width={width} height={height} style={style}>
    <Path
      d="M3 5v22M17 5 3 17.5 17 27"
      fill="none"
      stroke={color}
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
));
