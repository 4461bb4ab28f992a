import { type Delta, NEW_LINE } from './delta';
import { getLines } from './lines';

interface Options {
  delta: Delta;
  /** How many characters are wanted at most. */
  limit?: number;
}

/** The text without its formats, each character where `trimRenderTree` counts it. */
export const deltaToPlainText = ({ delta, limit }: Options): { result: string } => {
  const result = getLines(delta)
    .map(({ runs }) => runs.map(({ text }) => text).join(''))
    .join(NEW_LINE);
  return { result: limit === undefined ? result : result.slice(0, limit) };
};
