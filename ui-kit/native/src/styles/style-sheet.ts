import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { px2dp } from './scale';

type Rule = ViewStyle | TextStyle | ImageStyle;
export type StyleRules<Names> = { [Name in keyof Names]: Rule };

const UNSCALED = new Set(['aspectRatio', 'flex', 'flexBasis', 'flexGrow', 'flexShrink', 'zIndex']);

/**
 * Converts the lengths of a rule to this device. All numbers are converted, even an opacity, but
 * not the numbers inside nested values.
 */
export const transformRules = <Style extends object>(rule?: Style) =>
  Object.fromEntries(
    Object.entries(rule ?? {}).map(([name, value]) => [
      name,
      typeof value === 'number' && !UNSCALED.has(name) ? px2dp(value) : value,
    ]),
  ) as Style;

/** React Native's `StyleSheet`, but with lengths in units of the design screen. */
export const RStyleSheet = {
  ...StyleSheet,
  absoluteFillObject: StyleSheet.absoluteFill,

  create<Names extends StyleRules<Names>>(sheet: Names & StyleRules<Names>): Names {
    const scaled = Object.entries<Rule>(sheet).map(([name, rule]) => [name, transformRules(rule)]);
    return StyleSheet.create(Object.fromEntries(scaled)) as Names;
  },

  /**
   * The rule of one item in a row of items, with the additional rules of the first and last item.
   */
  child<Names extends StyleRules<Names>>(
    styles: Names,
    name: keyof Names & string,
    index: number,
    count: number,
  ): Rule {
    const rules: Record<string, Rule> = styles;
    return {
      ...rules[name],
      ...(index === 0 && rules[`${name}:first-child`]),
      ...(index === count - 1 && rules[`${name}:last-child`]),
    };
  },
};
