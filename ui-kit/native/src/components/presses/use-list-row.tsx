import { type ComponentType, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { MovedContext } from './SlidingIn';

type FrameProps = { children?: ReactNode };
type RowProps = FrameProps & { cellKey: string; index: number; item: unknown };

/**
 * Returns the component around each row of a list, its `CellRendererComponent`. It notices when a row
 * moves or replaces another one, so that the row takes no press that was meant for the one before.
 */
export const useListRow = (Frame: ComponentType<FrameProps> = View) =>
  useState(() => createRow(Frame))[0];

const createRow = (Frame: ComponentType<FrameProps>) => {
  /** The key of the row that was last seen at each place. */
  const keys: string[] = [];
  return function Row({ cellKey, index, item, ...props }: RowProps) {
    const movedAt = useRef<number>(undefined);
    const lastIndex = useRef<number>(undefined);
    useLayoutEffect(() => {
      const hasMoved = lastIndex.current !== undefined && lastIndex.current !== index;
      const hasReplaced = keys[index] !== undefined && keys[index] !== cellKey;
      if (hasMoved || hasReplaced) movedAt.current = performance.now();
      lastIndex.current = index;
      keys[index] = cellKey;
    }, [cellKey, index]);
    return (
      <MovedContext value={movedAt}>
        <Frame {...props} />
      </MovedContext>
    );
  };
};
