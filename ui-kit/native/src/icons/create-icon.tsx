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
 * An icon of the set. Without a colour of its own it takes that of its style, else black. A solid
 * drawing paints with the colour, too: the fill is for the inside of lines.
 */
export const createIcon = (Drawing: ComponentType<DrawingProps>) => {
  const Icon = ({ color, width = 24, height = 24, strokeWidth = 1.5, fill, style }: IconProps) => {
    const { color: styleColor, ...canvasStyle } = StyleSheet.flatten(style) ?? {};
    return (
      <Drawing
        // What it says is said by the words beside it.
        aria-hidden
        color={(color || styleColor || 'black') as string}
        width={width}
        height={height}
        strokeWidth={strokeWidth}
        fill={(fill ?? 'none') as string}
        // A browser would squeeze it beside a long text.
        style={{ flexShrink: 0, ...canvasStyle }}
      />
    );
  };
  return Icon;
};
