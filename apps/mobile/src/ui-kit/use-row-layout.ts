import { useRowHeight } from '@korvane/ui-kit';

/** Where each of equally high rows stands, for a list that must know it before it has drawn them. */
export const useRowLayout = (height: number) => {
  const length = useRowHeight(height);
  return (_: unknown, index: number) => ({ index, length, offset: length * index });
};
