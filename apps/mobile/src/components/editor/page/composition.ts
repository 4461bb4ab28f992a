import type Quill from 'quill/core';
import { Delta, Range } from 'quill/core';
import type { Caret } from '../payloads';

/*
 * Phones compose every word, and so does whoever writes Japanese. Until such a word is done it stands
 * on the page alone: Quill doesn't know it yet, and nobody may change what the keyboard goes on with.
 */

/** Quill puts aside what has changed. */
export const isComposing = ({ scroll }: Quill) => scroll.batch !== false;

/** Calls after each letter of a word that is being composed. */
export const createComposition = (editor: Quill, onLetter: () => void) => {
  const { root, scroll, selection } = editor;
  let isEnding = false;

  root.addEventListener('input', () => {
    if (!isComposing(editor)) return;
    const place = readPlace(editor);
    // Quill itself would go on in front of the word.
    if (place) selection.savedRange = new Range(place.start + place.caret);
    root.classList.toggle('ql-blank', root.textContent === '' && editor.editor.isBlank());
    onLetter();
  });
  for (const name of ['blur', 'focus'])
    root.addEventListener(name, (event) => isEnding && event.stopImmediatePropagation(), true);

  return {
    /** Before the text is changed by others. The keyboard stays open. */
    async end() {
      isEnding = true;
      root.blur();
      root.focus({ preventScroll: true });
      isEnding = false;
      // By then Quill has heard of it, unless the browser is one that tells it later.
      await Promise.resolve();
      scroll.batchEnd();
    },
  };
};

/** The text as it stands on the page. */
export const readContents = (editor: Quill): Delta => {
  const contents = editor.getContents();
  if (!isComposing(editor)) return contents;
  const seen = Array.from(editor.root.querySelectorAll('p, li'), readText).join('\n');
  const known = new Delta().insert(editor.getText());
  return contents.compose(known.diff(new Delta().insert(`${seen}\n`)));
};

/** Doesn't make Quill look for the caret, which would tell of its move before that of the text. */
export const readCaret = (editor: Quill): Caret | null => {
  if (isComposing(editor)) {
    const bounds = document.getSelection()?.getRangeAt(0).getBoundingClientRect();
    return bounds?.height ? toCaret(bounds) : null;
  }
  const [range] = editor.selection.getRange();
  const bounds = range && editor.getBounds(range.index + range.length);
  return bounds && toCaret(bounds);
};

/** What holds at a place: at the caret or where it was last, if none is named. */
export const readFormats = (editor: Quill, range?: Pick<Range, 'index' | 'length'>) => {
  const { selection } = editor;
  return editor.getFormat((range ?? selection.getRange()[0] ?? selection.savedRange) as Range);
};

/** Quill would look for the caret in the text that it knows, where a composed word is missing. */
export const readSelection = (editor: Quill) =>
  isComposing(editor) ? editor.selection.savedRange : editor.getSelection();

const toCaret = ({ top, bottom }: Caret): Caret => ({ top, bottom });

interface Place {
  /** Where the line begins. */
  start: number;
  text: string;
  /** How many letters of the line stand before it. */
  caret: number;
}

/** The line in which somebody is writing, as it stands on the page. */
export const readPlace = (editor: Quill): Place | undefined => {
  const { focusNode, focusOffset, isCollapsed } = document.getSelection() ?? {};
  if (!focusNode || focusOffset === undefined || !isCollapsed) return undefined;
  const element = focusNode instanceof Element ? focusNode : focusNode.parentElement;
  const line = element?.closest('p, li');
  const blot = line && editor.scroll.find(line);
  if (!blot) return undefined;
  const before = document.createRange();
  before.setStart(line, 0);
  before.setEnd(focusNode, focusOffset);
  return {
    start: editor.getIndex(blot),
    text: readText(line),
    caret: readText(before.cloneContents()).length,
  };
};

/** Where the next letters are to have another format, Quill holds the place with a sign of no width. */
const readText = ({ textContent }: Node) => textContent?.replaceAll('\ufeff', '') ?? '';
