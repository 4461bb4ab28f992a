/**
 * Fixed string options, each object sharing its name with the union type of its values.
 */
export const Size = {
  HERO: 'hero',
  LARGE: 'large',
  MEDIUM: 'medium',
  SMALL: 'small',
  TINY: 'tiny',
} as const;
/**
 * Without as const above, this would widen to plain string.
 */
export type Size = (typeof Size)[keyof typeof Size];

export const ColorVariant = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  INVERTED: 'inverted',
  ERROR: 'error',
  LINK: 'link',
  ACTION: 'action',
} as const;
export type ColorVariant = (typeof ColorVariant)[keyof typeof ColorVariant];
