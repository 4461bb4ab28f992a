/** Colours by what they are for. */
export type Palette = typeof LIGHT_PALETTE;

/**
 * `Palette` is derived from this object, so a name added here must get a dark colour too, or the
 * code no longer compiles.
 */
export const LIGHT_PALETTE = {
  backgroundBody: '#ffffff',
  backgroundWidget: '#f9f9f9',
  buttonPrimary: '#000000',
  buttonPrimaryDisabled: '#cccccc',
  buttonPrimaryLabel: '#ffffff',
  errorText: '#ef5343',
  focusOutline: '#6a80ff',
  inputBg: '#f2f2f2',
  inputPlaceholderText: '#787777',
  textPrimary: '#000000',
  textSecondary: '#787777',
};

/**
 * The type makes the compiler refuse missing and unknown names, so both palettes can be swapped
 * freely.
 */
export const DARK_PALETTE: Palette = {
  backgroundBody: '#000000',
  backgroundWidget: '#212122',
  buttonPrimary: '#ffffff',
  buttonPrimaryDisabled: '#373737',
  buttonPrimaryLabel: '#000000',
  errorText: '#f13824',
  focusOutline: '#6a80ff',
  inputBg: '#212122',
  inputPlaceholderText: '#999999',
  textPrimary: '#ffffff',
  textSecondary: '#999999',
};
