import {
  type ComponentType,
  createContext,
  type ReactNode,
  useLayoutEffect,
  useState,
} from 'react';
import { View } from 'react-native';

type RowRecord = {
  index?: number;
  /** When the row has moved, or has replaced another one. */
  movedAt?: number;
};

/** The row around a control. */
export const RowContext = createContext<RowRecord | undefined>(undefined);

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
    const [row] = useState<RowRecord>({});
    useLayoutEffect(() => {
      const hasMoved = row.index !== undefined && row.index !== index;
      const hasReplaced = keys[index] !== undefined && keys[index] !== cellKey;
      if (hasMoved || hasReplaced) row.movedAt = performance.now();
      row.index = index;
      keys[index] = cellKey;
    }, [cellKey, index, row]);
    return (
      <RowContext value={row}>
        <Frame {...props} />
      </RowContext>
    );
  };
};
