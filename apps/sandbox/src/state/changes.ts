import { findPieces, joinPieces, type Piece } from './pieces.ts';
import { FIXED } from './state.ts';

/** The difference between two values: a replacement, or changes within a record or a list. */
export type Change = Replacement | RecordChange | ListChange;
/** Empty if the value was removed. */
type Replacement = [value?: unknown];
type RecordChange = { fields: Record<string, Change> };
/**
 * Changes within the items of a list, by index, and its new composition if items were added, moved
 * or removed.
 */
type ListChange = { items: Record<number, Change>; pieces?: Piece[] };

/**
 * A copy of a stored record. Records are edited in place, so changes are found by comparing them
 * with their copy. This is much faster than writing the whole record again.
 */
export type Fields = Record<string, unknown>;

class ListCopy {
  copies: unknown[];
  readonly isFixed: boolean;
  /** The items before the change, to find their new positions. */
  items: readonly unknown[];

  constructor(items: readonly unknown[], isFixed: boolean) {
    this.copies = items.map(isFixed ? freeze : (item) => copyOf(item));
    this.isFixed = isFixed;
    this.items = [...items];
  }
}

export function copyFields(record: object): Fields {
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, copyOf(value, name)]),
  );
}

function copyOf(value: unknown, name = ''): unknown {
  const isFixed = FIXED.has(name);
  if (Array.isArray(value)) {
    return new ListCopy(value, isFixed);
  }
  return isFixed || !isObject(value) ? freeze(value) : copyFields(value);
}

/** Finds what has changed since the copy was made, and updates the copy. */
export function findChange(
  copy: Fields,
  record: Fields,
  names: Iterable<string> = namesOf(copy, record),
): RecordChange | undefined {
  let fields: RecordChange['fields'] | undefined;
  for (const name of names) {
    const value = record[name];
    const change = compare(copy[name], value, name);
    if (change) {
      fields ??= {};
      fields[name] = change;
      if (Array.isArray(change)) {
        copy[name] = copyOf(value, name);
      }
    }
  }
  return fields && { fields };
}

/** The names of all fields. They are nearly always the same in both. */
function namesOf(copy: Fields, record: Fields): Iterable<string> {
  const names = Object.keys(record);
  const known = Object.keys(copy);
  return names.length === known.length && names.every((name, index) => name === known[index])
    ? names
    : new Set([...names, ...known]);
}

function compare(before: unknown, now: unknown, name = ''): Change | undefined {
  if (before === now) {
    return undefined;
  }
  if (before instanceof ListCopy && Array.isArray(now)) {
    return findInList(before, now);
  }
  if (isRecord(before) && isRecord(now) && !FIXED.has(name)) {
    return findChange(before, now);
  }
  return now === undefined ? [] : [now];
}

function findInList(copy: ListCopy, list: readonly unknown[]): ListChange | undefined {
  const pieces = findPieces(copy.items, list);
  if (pieces) {
    const add = copy.isFixed ? freeze : (item: unknown) => copyOf(item);
    copy.copies = joinPieces(pieces, copy.copies, add);
    copy.items = [...list];
  }
  let change: ListChange | undefined = pieces && { items: {}, pieces };
  for (const [place, item] of copy.isFixed ? [] : list.entries()) {
    const within = compare(copy.copies[place], item);
    if (within) {
      change ??= { items: {} };
      change.items[place] = within;
    }
  }
  return change;
}

/** Applies a change to a value that was read from the file. */
export function applyChange(value: unknown, change: Change): unknown {
  if (Array.isArray(change)) {
    return change[0];
  }
  if ('fields' in change) {
    const record = value as Fields;
    for (const [name, within] of Object.entries(change.fields)) {
      record[name] = applyChange(record[name], within);
    }
    return record;
  }
  const before = value as unknown[];
  const list = change.pieces ? joinPieces(change.pieces, before, (item) => item) : before;
  for (const [place, within] of Object.entries(change.items)) {
    list[Number(place)] = applyChange(list[Number(place)], within);
  }
  return list;
}

/**
 * Freezes the value, so that editing it throws immediately instead of being lost after a restart.
 */
function freeze(value: unknown): unknown {
  if (isObject(value) && !Object.isFrozen(value)) {
    Object.values(value).forEach(freeze);
    Object.freeze(value);
  }
  return value;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

const isRecord = (value: unknown): value is Fields =>
  isObject(value) && !Array.isArray(value) && !(value instanceof ListCopy);
