import { type AppTheme, ColorScheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import type { Theme } from '@react-navigation/native';
import { DARK_APP_PALETTE, LIGHT_APP_PALETTE } from './app-palettes';
import { DARK_GRADIENTS, LIGHT_GRADIENTS } from './gradients';
import { DARK_IMAGES, LIGHT_IMAGES } from './images';

declare module '@korvane/ui-kit' {
  interface AppTheme {
    /** The colour of the texts in the status bar: dark in the light theme. */
    statusBar: ColorScheme;
    /** The colours of the navigation container. */
    navigation: Theme['colors'];
    palette: typeof LIGHT_APP_PALETTE;
    gradients: typeof LIGHT_GRADIENTS;
    images: typeof LIGHT_IMAGES;
    keyboardAppearance: ColorScheme;
  }
}

export const LIGHT_THEME: AppTheme = {
  isDark: false,
  statusBar: ColorScheme.DARK,
  navigation: {
    border: 'rgb(216, 216, 216)',
    notification: 'rgb(255, 59, 48)',
    text: CoreColor.BLACK,
    background: CoreColor.WHITE,
    primary: CoreColor.BLACK,
    card: CoreColor.WHITE,
  },
  palette: LIGHT_APP_PALETTE,
  gradients: LIGHT_GRADIENTS,
  images: LIGHT_IMAGES,
  keyboardAppearance: ColorScheme.LIGHT,
};

export const DARK_THEME: AppTheme = {
  isDark: true,
  statusBar: ColorScheme.LIGHT,
  navigation: {
    border: 'rgb(39, 39, 41)',
    notification: 'rgb(255, 69, 58)',
    text: CoreColor.WHITE,
    background: CoreColor.BLACK,
    primary: CoreColor.WHITE,
    card: CoreColor.BLACK,
  },
  palette: DARK_APP_PALETTE,
  gradients: DARK_GRADIENTS,
  images: DARK_IMAGES,
  keyboardAppearance: ColorScheme.DARK,
};

export const THEMES = { light: LIGHT_THEME, dark: DARK_THEME };
