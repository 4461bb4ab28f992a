/*
 * Fills a round badge that leaves a letter f open. It has no lines, so a given `strokeWidth`
 * changes nothing here.
 */
import { Path, Svg } from 'react-native-svg';
import { createIcon } from './create-icon';

export const Facebook = createIcon(({ color, width, height, style }) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={width} height={height} style={style}>
    <Path
      d="M12 2a10 10 0 0 0-1.6 19.87V14.9H7.9V12h2.5V9.8c0-2.5 1.5-3.85 3.75-3.85.7 0 1.45.05 2.15.2v2.5h-1.25c-1.2 0-1.6.75-1.6 1.55V12h2.75l-.45 2.9h-2.3v6.97A10 10 0 0 0 12 2z"
      fill={color}
    />
  </Svg>
));
