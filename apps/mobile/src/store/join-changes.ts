import { isEqual, isPlainObject } from 'es-toolkit/predicate';

type Fields = Record<string, unknown>;

/** Down to a single comment of an account; what lies deeper belongs together and is taken whole. */
const LEVELS = 4;

/**
 * Brings what two windows have changed since `before` into one value. A field that both have
 * changed stays as it is here; what is gone is undefined.
 */
export const joinChanges = (
  before: unknown,
  ours: unknown,
  theirs: unknown,
  levels = LEVELS,
): unknown => {
  if (levels > 0 && isPlainObject(ours) && isPlainObject(theirs)) {
    const former: Fields = isPlainObject(before) ? before : {};
    // The order is that of what is stored, so that all windows come to the same one.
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

const byIdentity = (list: unknown): Fields =>
  Object.fromEntries(Array.isArray(list) ? list.map((entry) => [identify(entry), entry]) : []);

const identify = (entry: unknown) =>
  JSON.stringify(isPlainObject(entry) ? [entry.accountId, entry.id, entry.symbol] : entry);
