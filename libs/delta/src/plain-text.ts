import { type Delta, NEW_LINE } from './delta';
import { getLines } from './lines';

interface Options {
  delta: Delta;
  /** The maximum number of characters. */
  limit?: number;
}

/** Returns the text without formats. `trimRenderTree` counts its characters in the same way. */
export const deltaToPlainText = ({ delta, limit }: Options): { result: string } => {
  const result = getLines(delta)
    .map(({ runs }) => runs.map(({ text }) => text).join(''))
    .join(NEW_LINE);
  return { result: limit === undefined ? result : result.slice(0, limit) };
};
