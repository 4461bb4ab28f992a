/** The appearance that a person chose; "system" follows the device. */
export const ThemeType = { DARK: 'dark', LIGHT: 'light', SYSTEM: 'system' } as const;
export type ThemeType = (typeof ThemeType)[keyof typeof ThemeType];
