import type Quill from 'quill/core';
import { Delta, Range } from 'quill/core';
import type { Caret } from '../payloads';

/*
 * Phones compose each word (IME), and so do keyboards for languages such as Japanese. Until the
 * word is finished, it exists only in the DOM: Quill doesn't know it yet, and a change of the text
 * would disturb the keyboard.
 */

/** During a composition, Quill collects the changes in a batch. */
export const isComposing = ({ scroll }: Quill) => scroll.batch !== false;

/** Calls `onLetter` after each letter of a word that is being composed. */
export const createComposition = (editor: Quill, onLetter: () => void) => {
  const { root, scroll, selection } = editor;
  let isEnding = false;

  root.addEventListener('input', () => {
    if (!isComposing(editor)) return;
    const place = readPlace(editor);
    // Quill itself would put the caret before the word.
    if (place) selection.savedRange = new Range(place.start + place.caret);
    root.classList.toggle('ql-blank', root.textContent === '' && editor.editor.isBlank());
    onLetter();
  });
  for (const name of ['blur', 'focus'])
    root.addEventListener(name, (event) => isEnding && event.stopImmediatePropagation(), true);

  return {
    /** Ends the composition before a command changes the text. The keyboard stays open. */
    async end() {
      isEnding = true;
      root.blur();
      root.focus({ preventScroll: true });
      isEnding = false;
      // Quill has usually handled the end of the composition by then; in some browsers it hasn't.
      await Promise.resolve();
      scroll.batchEnd();
    },
  };
};

/** The text as shown on the page, including a word that is being composed. */
export const readContents = (editor: Quill): Delta => {
  const contents = editor.getContents();
  if (!isComposing(editor)) return contents;
  const seen = Array.from(editor.root.querySelectorAll('p, li'), readText).join('\n');
  const known = new Delta().insert(editor.getText());
  return contents.compose(known.diff(new Delta().insert(`${seen}\n`)));
};

/** Doesn't use `getSelection`, which would send the selection's event before that of the text. */
export const readCaret = (editor: Quill): Caret | null => {
  if (isComposing(editor)) {
    const bounds = document.getSelection()?.getRangeAt(0).getBoundingClientRect();
    return bounds?.height ? toCaret(bounds) : null;
  }
  const [range] = editor.selection.getRange();
  const bounds = range && editor.getBounds(range.index + range.length);
  return bounds && toCaret(bounds);
};

/** The formats of a range. By default, those at the current or last position of the caret. */
export const readFormats = (editor: Quill, range?: Pick<Range, 'index' | 'length'>) => {
  const { selection } = editor;
  return editor.getFormat((range ?? selection.getRange()[0] ?? selection.savedRange) as Range);
};

/** During a composition, Quill can't find the caret, because it doesn't know the word yet. */
export const readSelection = (editor: Quill) =>
  isComposing(editor) ? editor.selection.savedRange : editor.getSelection();

const toCaret = ({ top, bottom }: Caret): Caret => ({ top, bottom });

interface Place {
  /** Index of the beginning of the line. */
  start: number;
  text: string;
  /** Number of characters in the line before the caret. */
  caret: number;
}

/** The line with the caret, as shown on the page. */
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

/** Removes the zero-width characters that Quill inserts where the next letters get a new format. */
const readText = ({ textContent }: Node) => textContent?.replaceAll('\ufeff', '') ?? '';
