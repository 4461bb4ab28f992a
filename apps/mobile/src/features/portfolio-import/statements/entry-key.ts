import { createId } from '@korvane/utils';

const keys = new WeakMap<object, string>();

/** The key of a list entry that has no ID. Equal entries, such as two equal lines, have different keys. */
export const getEntryKey = (entry: object) => {
  const key = keys.get(entry) ?? createId();
  keys.set(entry, key);
  return key;
};
