import { isNullish } from '@korvane/utils';
import { cloneElement } from 'react';
import type { ColorValue } from 'react-native';
import type { IconElement, IconProps } from '../icons/create-icon';
import { px2dp } from '../styles/scale';

export type SvgContainerProps = {
  children: IconElement;
  /** The width and height of the icon, unless they are given separately. */
  size?: number;
  width?: number;
  height?: number;
  /** Null keeps the line width of the icon. */
  strokeWidth?: number | null;
  /** By default, the icon keeps its own colour, or that of its style. */
  color?: ColorValue;
  fill?: IconProps['fill'];
  style?: IconProps['style'];
};

/** Sets the size of an icon, in units of the design screen, its line width and its colours. */
export const SvgContainer = ({
  children,
  size = 24,
  width,
  height,
  strokeWidth = 1.5,
  color,
  fill = 'none',
  style,
}: SvgContainerProps) =>
  cloneElement(children, {
    color,
    width: px2dp(width || size),
    height: px2dp(height || size),
    strokeWidth: isNullish(strokeWidth) ? undefined : px2dp(strokeWidth),
    fill,
    style,
  });
