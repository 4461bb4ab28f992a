/*
 * Holds the choices for a button's look as lists and derives the types from them, so that a new
 * entry widens its type too.
 */
import { ColorVariant, Size } from '../../variants';

export const BUTTON_TYPE = ['filled', 'outlined', 'text', 'plaintext'] as const;
export type ButtonType = (typeof BUTTON_TYPE)[number];

export const BUTTON_SIZE = [Size.HERO, Size.LARGE, Size.MEDIUM, Size.SMALL] as const;
export type ButtonSize = (typeof BUTTON_SIZE)[number];

export const BUTTON_COLOR = Object.values(ColorVariant);

export const BUTTON_CONTENT_ALIGN = ['left', 'center', 'right', 'spacebetween'] as const;
export type ButtonContentAlign = (typeof BUTTON_CONTENT_ALIGN)[number];

/**
 * Keeps the spinner lower than the button: a small button is 24 high, and its tiny spinner 16.
 */
const SPINNER_SIZES: Record<ButtonSize, Size> = {
  hero: Size.MEDIUM,
  large: Size.MEDIUM,
  medium: Size.SMALL,
  small: Size.TINY,
};

export const buttonSizeToSpinnerSize = (size: ButtonSize) => SPINNER_SIZES[size];
