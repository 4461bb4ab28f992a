import { px2dp } from './scale';
import { useTextScale } from './text-scale';

/** The height of two lines of text, which is the most that such a row has. */
const TEXT_HEIGHT = px2dp(45);

/**
 * The height of a row in a list that must know it in advance: as designed, and more if the browser
 * enlarges texts.
 */
export const useRowHeight = (height: number) => height + (useTextScale() - 1) * TEXT_HEIGHT;
