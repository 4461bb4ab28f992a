import type { enResources } from './en';

type Texts = typeof enResources;

/** Tables that are asked by the codes of the API, which may know more of them. */
type ByCode = 'countries' | 'currencies' | 'languages';

/** Names a text: its namespace, a colon and its key. What English lacks doesn't compile. */
export type TextKey =
  | `${ByCode}:${string}`
  | {
      [Name in Exclude<keyof Texts, ByCode>]: `${Name}:${keyof Texts[Name] & string}`;
    }[Exclude<keyof Texts, ByCode>];

/** The keys of one table, for what puts the namespace before them itself. */
export type TextName<Namespace extends keyof Texts> = keyof Texts[Namespace] & string;

/**
 * For keys that are made of what only the running application knows: nothing checks that there is
 * such a text.
 */
export const toUncheckedKey = (key: string) => key as TextKey;
