import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { px2dp } from './scale';

type Rule = ViewStyle | TextStyle | ImageStyle;
export type Sheet<Names> = { [Name in keyof Names]: Rule };

const UNSCALED = new Set(['aspectRatio', 'flex', 'flexBasis', 'flexGrow', 'flexShrink', 'zIndex']);

/**
 * A rule in lengths of this device. Every number counts as a length, an opacity too; numbers
 * inside a nested value stay.
 */
export const transformRules = <Style extends object>(rule?: Style) =>
  Object.fromEntries(
    Object.entries(rule ?? {}).map(([name, value]) => [
      name,
      typeof value === 'number' && !UNSCALED.has(name) ? px2dp(value) : value,
    ]),
  ) as Style;

/** Style sheets written in lengths of the design screen. */
export const RStyleSheet = {
  ...StyleSheet,
  absoluteFillObject: StyleSheet.absoluteFill,

  create<Names extends Sheet<Names>>(sheet: Names & Sheet<Names>): Names {
    const scaled = Object.entries<Rule>(sheet).map(([name, rule]) => [name, transformRules(rule)]);
    return StyleSheet.create(Object.fromEntries(scaled)) as Names;
  },

  /** The rule of one item of a run, with what the sheet says of the first and the last. */
  child<Names extends Sheet<Names>>(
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
