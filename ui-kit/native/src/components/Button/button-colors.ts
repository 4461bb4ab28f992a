import type { UiKitPalette } from '../../theme/palettes';
import type { ColorVariant } from '../../variants';
import type { ButtonType } from './values';

const PALETTE_NAMES = {
  primary: 'buttonPrimary',
  secondary: 'buttonSecondary',
  inverted: 'buttonInverted',
  error: 'buttonWarning',
  link: 'buttonLink',
  action: 'buttonAction',
} as const;

/** In these variants, the border is paler than the label. */
const BORDER_NAMES: Partial<Record<ColorVariant, keyof UiKitPalette>> = {
  primary: 'buttonPrimaryBorder',
  inverted: 'buttonInvertedBorder',
};

/** The colours of a button's parts. A part without a colour is transparent. */
export const getButtonColors = (
  palette: UiKitPalette,
  type: ButtonType,
  color: ColorVariant,
  disabled: boolean,
): { label: string; background?: string; border?: string } => {
  const name = PALETTE_NAMES[color];
  const state = disabled ? 'Disabled' : '';
  const main = palette[`${name}${state}`];
  if (type === 'filled') return { label: palette[`${name}Label${state}`], background: main };
  if (type !== 'outlined') return { label: main };
  const borderName = disabled ? undefined : BORDER_NAMES[color];
  return { label: main, border: borderName ? palette[borderName] : main };
};
