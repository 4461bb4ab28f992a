import { pickBy } from 'es-toolkit/object';

/** 0, false and the empty text aren't nullish. */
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

/** Removes nullish items from a list. Returns the fallback if the list itself is nullish. */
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
