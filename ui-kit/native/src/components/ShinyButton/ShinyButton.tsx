/*
 * Wraps the normal button and passes it layers to draw below and above its content. The glow needs
 * the button's width, so the first render has none; the layout event then stores the width and the
 * next render adds both glows. One lies below the gradient and shows only around its edge, the
 * other moves over the label.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { CoreColor } from '../../colors/core-color';
import { RStyleSheet } from '../../styles/style-sheet';
import { useTheme } from '../../theme/ThemeProvider';
import { Button, type ButtonProps } from '../Button/Button';
import { Glow } from './Glow';

type Props = Omit<ButtonProps, 'color'> & { color?: keyof typeof COLORS };

/**
 * `frame` is the button's background and stays visible as a line of 1 around the gradient of
 * `face`. Blue repeats one colour, which gives an even face.
 */
const COLORS = {
  blue: { frame: CoreColor.PERSIAN_BLUE, face: [CoreColor.PERSIAN_BLUE, CoreColor.PERSIAN_BLUE] },
  gray: { frame: CoreColor.EERIE_BLACK, face: [CoreColor.ARSENIC, CoreColor.BLACK_CORAL] },
} as const;

/** A button that attracts attention by a light that moves across it. */
export const ShinyButton = ({ color = 'gray', style, ...props }: Props) => {
  const { palette } = useTheme();
  // Users who have asked their system for less motion get the same button without the light.
  const isStill = useReducedMotion();
  const [width, setWidth] = useState(0);
  const { frame, face } = COLORS[color];
  const isGlowing = width > 0 && !isStill;

  // The size of the glow depends on the first size of the button that isn't 0.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) setWidth(layout.width);
  };

  return (
    <Button
      {...props}
      {...(width === 0 && { onLayout: measure })}
      textStyle={{ color: palette.shinyButtonText }}
      style={[{ backgroundColor: frame }, style]}
      beforeContentMask={
        <>
          {isGlowing && <Glow buttonWidth={width} type="border" />}
          <LinearGradient colors={face} style={styles.fillWithBorders} />
        </>
      }
      afterContentMask={isGlowing && <Glow buttonWidth={width} type="inner" />}
    />
  );
};

const styles = RStyleSheet.create({
  fillWithBorders: { position: 'absolute', top: 1, right: 1, bottom: 1, left: 1, borderRadius: 4 },
});
