import type { FlatList } from 'react-native';

export const getRowId = (comment: number) => `comment-${comment}`;

/**
 * Scrolls a comment to the lower end of its list, if it is rendered. In browsers, lists don't notice
 * that a row has moved when another one was inserted above it, and would scroll to a wrong place.
 */
export const showComment = (list: FlatList | null, comment: number) => {
  const element = list?.getScrollableNode() as HTMLElement | undefined;
  // The list's own element around the row, which includes the margins.
  const row = element?.querySelector(`#${getRowId(comment)}`)?.parentElement;
  if (!element || !row) return false;
  element.scrollTop += row.getBoundingClientRect().bottom - element.getBoundingClientRect().bottom;
  return true;
};
