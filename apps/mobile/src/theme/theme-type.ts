/** The theme that the user has chosen. "system" follows the device. */
export const ThemeType = { DARK: 'dark', LIGHT: 'light', SYSTEM: 'system' } as const;
export type ThemeType = (typeof ThemeType)[keyof typeof ThemeType];
