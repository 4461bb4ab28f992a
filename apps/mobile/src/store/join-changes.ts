import { isEqual, isPlainObject } from 'es-toolkit/predicate';

type Fields = Record<string, unknown>;

/**
 * How deep objects are merged: slices of the store, their fields, then accounts, then comments.
 * Anything deeper, such as the text of a comment, comes from one of the two windows as a whole.
 */
const LEVELS = 4;

/**
 * A three-way merge: combines what this window (`ours`) and another one (`theirs`) have changed
 * since `before`. If both have changed the same field, ours stays. A removed field becomes
 * undefined.
 */
export const joinChanges = (
  before: unknown,
  ours: unknown,
  theirs: unknown,
  levels = LEVELS,
): unknown => {
  if (levels > 0 && isGroup(ours) && isGroup(theirs)) {
    const former: Fields = isPlainObject(before) ? before : {};
    // The order of the other side, so that all windows have the same text for the same state.
    const names = Object.keys({ ...theirs, ...ours });
    return Object.fromEntries(
      names.map((name) => [name, joinChanges(former[name], ours[name], theirs[name], levels - 1)]),
    );
  }
  if (isEqual(theirs, before) || isEqual(theirs, ours)) return ours;
  if (isEqual(ours, before)) return theirs;
  if (Array.isArray(ours) && Array.isArray(theirs)) {
    const joined = joinChanges(byIdentity(before), byIdentity(ours), byIdentity(theirs), 1);
    return Object.values(joined as Fields).filter((entry) => entry !== undefined);
  }
  return ours ?? theirs;
};

/**
 * An object with an id, such as a user or a draft, is one item, and never mixed with another one.
 */
const isGroup = (value: unknown): value is Fields =>
  isPlainObject(value) && value.id === undefined && value.accountId === undefined;

const byIdentity = (list: unknown): Fields =>
  Object.fromEntries(Array.isArray(list) ? list.map((entry) => [identify(entry), entry]) : []);

const identify = (entry: unknown) =>
  JSON.stringify(isPlainObject(entry) ? [entry.accountId, entry.id, entry.symbol] : entry);
