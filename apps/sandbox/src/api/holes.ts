/**
 * Replaces the first, the middle and the last entry of each list of objects by null, as the API does
 * with entries that no longer exist. Short lists keep their entries and get two more, so that
 * screens aren't empty. Lists in free JSON stay as they are: their objects have no `__typename`.
 */
export function makeHoles(value: unknown): unknown {
  if (Array.isArray(value)) {
    const entries = value.map(makeHoles);
    if (!value.some(hasTypeName)) {
      return entries;
    }
    const { length } = entries;
    const holes = [0, Math.floor(length / 2), length - 1];
    return length > holes.length
      ? entries.map((entry, place) => (holes.includes(place) ? null : entry))
      : [null, ...entries, null];
  }
  return isObject(value)
    ? Object.fromEntries(Object.entries(value).map(([name, field]) => [name, makeHoles(field)]))
    : value;
}

function hasTypeName(value: unknown): boolean {
  return isObject(value) && '__typename' in value;
}

function isObject(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}
