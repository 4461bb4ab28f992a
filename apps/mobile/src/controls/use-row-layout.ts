import { useRowHeight } from '@korvane/ui-kit';

/** The `getItemLayout` of a list whose rows all have the same height. */
export const useRowLayout = (height: number) => {
  const length = useRowHeight(height);
  return (_: unknown, index: number) => ({ index, length, offset: length * index });
};
