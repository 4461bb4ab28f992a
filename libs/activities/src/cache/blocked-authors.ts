import type { FieldFunctionOptions, Reference } from '@korvane/query';

type List = { results?: readonly Reference[] } | null | undefined;

/**
 * Leaves out the posts of members whom the reader has blocked, as the API does. They stay in the
 * cache, and are shown again if the block ends or is refused.
 */
export const leaveOutBlocked = (
  list: List,
  { readField }: FieldFunctionOptions,
  { isPermanent = false } = {},
) => {
  const isShown = (post: Reference) => {
    const author = readField<Reference>('profile', post);
    const block = author && readField<{ is_hard: boolean } | null>('blocked', author);
    return !block || (isPermanent && !block.is_hard);
  };
  return list?.results?.every(isShown) === false
    ? { ...list, results: list.results.filter(isShown) }
    : list;
};
