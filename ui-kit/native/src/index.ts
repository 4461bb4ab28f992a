export { Button } from './Button';
export { px2dp, SCREEN_DESIGN_DIMENSIONS } from './scale';
export { createDynamicStyles, RStyleSheet } from './styles';
export { Typography } from './Typography';
export { type ColorScheme, type Theme, ThemeProvider, useTheme } from './theme';
