import { useMemo } from 'react';

type AllowedValues = Record<string, readonly string[]>;

/**
 * Returns the styles of those values that are allowed, in the order of the allowed values. The name
 * of a style consists of the prefix and the value: "size" and "hero" give `sizeHero`.
 */
type StyleBuilder<Style> = (values?: string | readonly string[]) => (Style | undefined)[];

const createStyleBuilder =
  <Style>(
    styles: Record<string, Style>,
    prefix: string,
    allowed: readonly string[],
  ): StyleBuilder<Style> =>
  (values = []) => {
    const wanted = typeof values === 'string' ? [values] : values;
    return allowed
      .filter((value) => wanted.includes(value))
      .map((value) => styles[prefix + capitalize(value)]);
  };

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Creates a builder for each prefix. */
export const createAllStylesBuilder = <Styles extends object, Allowed extends AllowedValues>(
  styles: Styles,
  allowed: Allowed,
) =>
  Object.fromEntries(
    Object.entries(allowed).map(([prefix, values]) => [
      prefix,
      createStyleBuilder(styles as Record<string, Styles[keyof Styles]>, prefix, values),
    ]),
  ) as Record<keyof Allowed, StyleBuilder<Styles[keyof Styles]>>;

export const useAllStylesBuilder: typeof createAllStylesBuilder = (styles, allowed) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers may write the values in place
  useMemo(() => createAllStylesBuilder(styles, allowed), [styles]);
