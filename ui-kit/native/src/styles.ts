/*
 * Scales style sheets from the design screen to the device. Themed sheets take the same path, but
 * are made at the first use of a theme and then kept.
 */
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { px2dp } from './scale';
import { type Theme, useTheme } from './theme';

type Rule = ViewStyle | TextStyle | ImageStyle;
type Sheet<Names> = { [Name in keyof Names]: Rule };

const UNSCALED = new Set(['flex', 'zIndex', 'flexGrow', 'flexBasis', 'flexShrink']);

/**
 * Only numbers directly in the rule are scaled: `marginTop: -8` becomes `px2dp(-8)`, while '50%'
 * and the contents of a `transform` list stay.
 */
const scaleRule = (rule: Rule) =>
  Object.fromEntries(
    Object.entries(rule).map(([name, value]) => [
      name,
      typeof value === 'number' && !UNSCALED.has(name) ? px2dp(value) : value,
    ]),
  );

/** Style sheets written in lengths of the design screen. */
export const RStyleSheet = {
  create<Names extends Sheet<Names>>(sheet: Names & Sheet<Names>): Names {
    const scaled = Object.entries<Rule>(sheet).map(([name, rule]) => [name, scaleRule(rule)]);
    return StyleSheet.create(Object.fromEntries(scaled)) as Names;
  },
};

/** A hook that gives the sheet of the current theme, made once for each theme. */
export const createDynamicStyles = <Names extends Sheet<Names>>(
  getSheet: (theme: Theme) => Names & Sheet<Names>,
) => {
  // Each created hook has its own cache, so create hooks outside of components. Keys are theme
  // objects, so an equal copy of a theme gets a new sheet.
  const made = new WeakMap<Theme, Names>();
  return (): Names => {
    const theme = useTheme();
    const styles = made.get(theme) ?? RStyleSheet.create<Names>(getSheet(theme));
    made.set(theme, styles);
    return styles;
  };
};
