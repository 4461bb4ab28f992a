/*
 * Fills a triangle that points down. Its outline rounds the corners and widens it from 8 to 9.5 of
 * 10 units.
 */
import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const NegativeNoWhitespace = createIcon(({ color, width, height, style }) => (
  <Svg aria-hidden viewBox="0 0 10 10" width={width} height={height} style={style}>
    <Path
      d="M5 8.25 1 1.75h8z"
      fill={color}
      stroke={color}
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
  </Svg>
));
