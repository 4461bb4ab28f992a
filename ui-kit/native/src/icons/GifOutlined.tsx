import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const GifOutlined = createIcon(({ color, width, height, strokeWidth, style }) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={width} height={height} style={style}>
    <Path
      d="M9 9.6A2.9 2.9 0 0 0 6.4 8C4.5 8 3 9.8 3 12s1.5 4 3.4 4c1.6 0 2.8-1.2 2.8-3.2H6.6M13.2 8v8M17.2 16V8H21M17.2 12.2h3.3"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
));
