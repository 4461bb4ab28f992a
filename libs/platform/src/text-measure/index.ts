import type { TextBox, TextMeasure, TextRun } from './text-box';

let box: HTMLElement | undefined;

/**
 * Renders a text in a hidden element, and returns how many lines it has, and where one line starts.
 */
export const measureText = ({
  text,
  fontFamily = '',
  fontSize,
  width,
  line,
}: TextBox): TextMeasure | undefined => {
  box ??= createBox();
  Object.assign(box.style, { fontFamily, fontSize: `${fontSize}px`, width: `${width}px` });
  const runs = (typeof text === 'string' ? [{ text }] : text).map(createRun);
  box.replaceChildren(...runs);
  const lineCount = Math.round(box.offsetHeight / fontSize);
  if (line >= lineCount) return { lineCount };

  const { top } = box.getBoundingClientRect();
  const range = document.createRange();
  const lineOf = (index: number) => {
    const [node, offset] = findCharacter(runs, index);
    range.setStart(node, offset);
    range.setEnd(node, offset + 1);
    return Math.round(((range.getClientRects()[0]?.top ?? top) - top) / fontSize);
  };
  let start = 0;
  let end = (box.textContent?.length ?? 0) - 1;
  while (start < end) {
    const middle = (start + end) >> 1;
    if (lineOf(middle) < line) start = middle + 1;
    else end = middle;
  }
  return { lineCount, lineInfo: { start } };
};

const createRun = ({ text, fontFamily = '' }: TextRun): HTMLElement => {
  const run = document.createElement('span');
  run.style.fontFamily = fontFamily;
  run.textContent = text;
  return run;
};

/** Returns the text node that contains the character, and its offset there. */
const findCharacter = (
  runs: readonly HTMLElement[],
  index: number,
): [node: Node, offset: number] => {
  let offset = index;
  for (const { firstChild } of runs) {
    const length = firstChild?.textContent?.length ?? 0;
    if (firstChild && offset < length) return [firstChild, offset];
    offset -= length;
  }
  throw new RangeError('The text has no character at this index');
};

/**
 * The line height equals the font size, so that the height of the element gives the number of
 * lines.
 */
function createBox(): HTMLElement {
  const element = document.createElement('div');
  element.ariaHidden = 'true';
  element.style.cssText =
    'position:fixed;top:0;visibility:hidden;pointer-events:none;line-height:1;white-space:pre-wrap;overflow-wrap:break-word';
  return document.body.appendChild(element);
}
