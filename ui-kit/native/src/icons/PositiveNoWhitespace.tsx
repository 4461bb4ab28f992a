/*
 * Fills a triangle that points up. Its outline rounds the corners and widens it from 8 to 9.5 of
 * 10 units.
 */
import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const PositiveNoWhitespace = createIcon(({ color, width, height, style }) => (
  <Svg aria-hidden viewBox="0 0 10 10" width={width} height={height} style={style}>
    <Path
      d="M5 1.75 9 8.25H1z"
      fill={color}
      stroke={color}
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
  </Svg>
));
