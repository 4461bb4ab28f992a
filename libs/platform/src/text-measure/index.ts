import type { TextBox, TextMeasure, TextRun } from './text-box';

let box: HTMLElement | undefined;

/** Lays a text out where nobody sees it, and tells how many lines it takes. */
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
    const [letters, place] = findLetter(runs, index);
    range.setStart(letters, place);
    range.setEnd(letters, place + 1);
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

/** The text that holds the letter, and its place there. */
const findLetter = (
  runs: readonly HTMLElement[],
  index: number,
): [letters: Node, place: number] => {
  let place = index;
  for (const { firstChild } of runs) {
    const length = firstChild?.textContent?.length ?? 0;
    if (firstChild && place < length) return [firstChild, place];
    place -= length;
  }
  throw new RangeError('The text ends before that letter');
};

/** Its lines are as high as the letters, so that heights count lines. */
function createBox(): HTMLElement {
  const element = document.createElement('div');
  element.ariaHidden = 'true';
  element.style.cssText =
    'position:fixed;top:0;visibility:hidden;pointer-events:none;line-height:1;white-space:pre-wrap;overflow-wrap:break-word';
  return document.body.appendChild(element);
}
