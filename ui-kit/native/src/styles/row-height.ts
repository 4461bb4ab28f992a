import { px2dp } from './scale';
import { useTextScale } from './text-scale';

/** Of two lines, the most that a row of equal height has. */
const TEXTS = px2dp(45);

/** The height of a row whose height must be known: as designed, and more for larger texts. */
export const useRowHeight = (height: number) => height + (useTextScale() - 1) * TEXTS;
