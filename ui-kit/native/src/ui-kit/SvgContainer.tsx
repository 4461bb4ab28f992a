import { isNullish } from '@korvane/utils';
import { cloneElement } from 'react';
import type { ColorValue } from 'react-native';
import type { IconElement, IconProps } from '../icons/create-icon';
import { px2dp } from '../styles/scale';

export type SvgContainerProps = {
  children: IconElement;
  /** The side of the icon where its width or height isn't given. */
  size?: number;
  width?: number;
  height?: number;
  /** Null leaves it to the icon. */
  strokeWidth?: number | null;
  /**
   * Asked for, so that nobody takes this container for the application's, which knows the colour of
   * the texts. Undefined leaves it to the icon and its style.
   */
  color: ColorValue | undefined;
  fill?: IconProps['fill'];
  style?: IconProps['style'];
};

/** Gives an icon its size in lengths of the design screen, its lines and its colours. */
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
