/*
 * Draws a pencil with a small plus at its lower right, all in one path. A given `fill` is not
 * used, so the inside stays empty.
 */
import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const EditplusOutlined = createIcon(({ color, width, height, strokeWidth, style }) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={width} height={height} style={style}>
    <Path
      d="M4 20l1.2-4.6L15.6 5a2 2 0 0 1 2.8 0l.6.6a2 2 0 0 1 0 2.8L8.6 18.8 4 20zM13.6 7l3.4 3.4M18 14.5v6M15 17.5h6"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
));
