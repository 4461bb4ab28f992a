import type { TextBox, TextMeasure } from './text-box';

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
  box.textContent = text;
  const lineCount = Math.round(box.offsetHeight / fontSize);
  if (line >= lineCount) return { lineCount };

  const [letters] = box.childNodes;
  const { top } = box.getBoundingClientRect();
  const range = document.createRange();
  const lineOf = (index: number) => {
    range.setStart(letters as Node, index);
    range.setEnd(letters as Node, index + 1);
    return Math.round(((range.getClientRects()[0]?.top ?? top) - top) / fontSize);
  };
  let start = 0;
  let end = text.length - 1;
  while (start < end) {
    const middle = (start + end) >> 1;
    if (lineOf(middle) < line) start = middle + 1;
    else end = middle;
  }
  return { lineCount, lineInfo: { start } };
};

/** Its lines are as high as the letters, so that heights count lines. */
function createBox(): HTMLElement {
  const element = document.createElement('div');
  element.ariaHidden = 'true';
  element.style.cssText =
    'position:fixed;top:0;visibility:hidden;pointer-events:none;line-height:1;white-space:pre-wrap;overflow-wrap:break-word';
  return document.body.appendChild(element);
}
