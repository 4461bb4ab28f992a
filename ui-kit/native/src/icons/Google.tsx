/*
 * Draws an open ring with a bar, a letter G. Its line width stays 3, whatever `strokeWidth` says.
 */
import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const Google = createIcon(({ color, width, height, style }) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={width} height={height} style={style}>
    <Path d="M18.2 5.8a8.75 8.75 0 1 0 2.55 6.2H12" fill="none" stroke={color} strokeWidth={3} />
  </Svg>
));
