import { pickBy } from 'es-toolkit/object';

/** Nullish means null or absent; 0, false and the empty text are values. */
export type Nullish = null | undefined;

export const isNullish = (value: unknown): value is Nullish => value == null;

export const isNotNullish = <T>(value: T): value is NonNullable<T> => value != null;

type CertainKey<T> = {
  [Key in keyof T]-?: T[Key] extends NonNullable<T[Key]> ? Key : never;
}[keyof T];
type WithoutNullish<T> = Pick<T, CertainKey<T>> & {
  [Key in Exclude<keyof T, CertainKey<T>>]?: NonNullable<T[Key]>;
};

/** A copy of the record without its nullish fields. */
export const clearNullishFields = <T extends object>(record: T) =>
  pickBy(record, isNotNullish) as WithoutNullish<T>;

/** The list without its nullish items; in place of a nullish list, the fallback. */
export function nullishItemListToItemList<T>(
  list: readonly T[] | Nullish,
  fallback: NonNullable<T>[],
): NonNullable<T>[];
export function nullishItemListToItemList<T>(
  list: readonly T[] | Nullish,
  fallback?: NonNullable<T>[],
): NonNullable<T>[] | undefined;
export function nullishItemListToItemList<T>(
  list: readonly T[] | Nullish,
  fallback?: NonNullable<T>[],
) {
  return list ? list.filter(isNotNullish) : fallback;
}

export const nullishItemToOptionalItem = <T>(item: T | Nullish): T | undefined => item ?? undefined;
