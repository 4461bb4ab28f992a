import type { ComponentType, ReactElement } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

export type IconProps = {
  color?: ColorValue;
  width?: number;
  height?: number;
  strokeWidth?: number;
  fill?: ColorValue | null;
  style?: StyleProp<TextStyle>;
};

export type IconElement = ReactElement<IconProps>;

type DrawingProps = {
  color: string;
  width: number;
  height: number;
  strokeWidth: number;
  fill: string;
  style: object;
  'aria-hidden': true;
};

/**
 * Creates an icon of the set. Its colour is that of the `color` prop, of its style, or else black.
 * Solid drawings use this colour as well; `fill` is only for the area inside of lines.
 */
export const createIcon = (Drawing: ComponentType<DrawingProps>) => {
  const Icon = ({ color, width = 24, height = 24, strokeWidth = 1.5, fill, style }: IconProps) => {
    const { color: styleColor, ...canvasStyle } = StyleSheet.flatten(style) ?? {};
    return (
      <Drawing
        // Hidden, because a text beside the icon says the same.
        aria-hidden
        color={(color || styleColor || 'black') as string}
        width={width}
        height={height}
        strokeWidth={strokeWidth}
        fill={(fill ?? 'none') as string}
        // Without this, browsers squeeze the icon beside a long text.
        style={{ flexShrink: 0, ...canvasStyle }}
      />
    );
  };
  return Icon;
};
