import type { enResources } from './en';

type Texts = typeof enResources;

/** Namespaces with codes of the API as keys. The API may send codes that have no text. */
type ByCode = 'countries' | 'currencies' | 'languages';

/** The name of a text, "namespace:key". Only English texts that exist are allowed. */
export type TextKey =
  | `${ByCode}:${string}`
  | {
      [Name in Exclude<keyof Texts, ByCode>]: `${Name}:${keyof Texts[Name] & string}`;
    }[Exclude<keyof Texts, ByCode>];

/** The keys of one namespace, for code that adds the namespace itself. */
export type TextName<Namespace extends keyof Texts> = keyof Texts[Namespace] & string;

/** For keys that are created at run time. The compiler doesn't check that the text exists. */
export const toUncheckedKey = (key: string) => key as TextKey;
