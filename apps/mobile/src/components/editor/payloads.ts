import type { Delta, MentionBlot, MentionType, Source } from '@korvane/delta';

/** A range of the text, in characters from its beginning. */
export interface EditorRange {
  index: number;
  length: number;
}

/** What a change keeps, deletes and inserts, in the order of the text. */
interface Change {
  ops: { retain?: unknown; delete?: number; insert?: unknown; attributes?: Formats }[];
}

/** Values of the formats at a position, by name. */
export type Formats = Record<string, unknown>;

interface Dimensions {
  width: number;
  height: number;
}

/** The area of a range, relative to the upper left corner of the page. */
interface Bounds extends Dimensions {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** Top and bottom of the caret, relative to the top of the page. */
export type Caret = Pick<Bounds, 'bottom' | 'top'>;

/** The smallest piece of text with the same formats. */
export interface Leaf {
  /** Offset of the requested position within the piece. */
  offset: number;
  text: string;
  length: number;
  index: number;
  /** HTML attributes of the element around the piece. */
  attributes: Record<string, string>;
}

export interface EditorColors {
  background: string;
  color: string;
  placeholder: string;
  link: string;
  /** Must be that of the screen around the page: otherwise browsers fill the background. */
  scheme: 'dark' | 'light';
}

export interface SelectOptions {
  /**
   * Set if Enter has ended the word: how many characters to delete after it. That is 1 for the new
   * line, or 0 if the application has already deleted it.
   */
  deleteOffset?: number;
  /** What was typed when the suggestion was selected. The user may have typed more since. */
  keyword?: string;
}

/** Commands of the application to the page. The bridge has a method for each. */
export interface EditorCommands {
  focus(): void;
  blur(): void;
  hasFocus(): boolean;
  enable(value: boolean): void;
  /** Does nothing. */
  update(): void;

  /** By default, the whole text. */
  getContents(index?: number, length?: number): Delta;
  getText(index?: number, length?: number): string;
  getHtml(): string;
  /** Number of characters, including the last line break. */
  getLength(): number;
  getLeaf(index: number): Leaf | null;
  /** Names without duplicates. */
  getHashtags(): string[];
  getDimensions(): Dimensions;
  getBounds(index: number, length?: number): Bounds | null;

  /** Null until the text has had the focus. */
  getSelection(): EditorRange | null;
  /** A position after the end of the text means its end. */
  setSelection(index: number, length?: number, source?: Source): void;

  setContents(delta: Delta, source?: Source): void;
  setText(text: string): void;
  updateContents(delta: Change): void;
  deleteText(index: number, length: number, source?: Source): void;
  insertText(index: number, text: string, formats?: Formats, source?: Source): void;
  insertEmbed(index: number, type: string, value: unknown, source?: Source): void;
  /** Inserts HTML as if it were pasted, without what a text can't contain. */
  dangerouslyPasteHTML(index: number, html: string): void;

  /** By default, the formats at the caret. */
  getFormat(index?: EditorRange | number, length?: number): Formats;
  /** Formats the selection, or the text that is typed next. */
  format(name: string, value: unknown, source?: Source): void;
  formatText(index: number, length: number, formats: Formats, source?: Source): Change;
  formatLine(index: number, length: number, formats: Formats, source?: Source): Change;
  removeFormat(index: number, length: number, source?: Source): Change;

  /** Starts a mention, as typing its key does. By default, at the caret. */
  startMention(value: { type: MentionType; index?: number }): void;
  /** Replaces the mention that is being typed with the selected suggestion. */
  selectMention(value: string, options?: SelectOptions): void;
  /** Inserts a complete mention in place of the search text. */
  insertMention(value: MentionBlot & { type: MentionType; index: number }, options?: object): void;

  /** Finishes the word that is being typed, and returns the text. */
  finish(): Promise<{ contents: Delta; hashtags: string[] }>;
  /** Inserts a letter, Enter or Backspace that was pressed before the text had the focus. */
  pressEarlier(value: string): void;
  /** While suggestions are shown, the arrow keys and Escape control them. */
  showSuggestions(value: boolean): void;
  setColors(value: EditorColors): void;
  /** Asks for an event that the page doesn't send otherwise. */
  listen(value: keyof EditorEvents): void;
}

/** The data of each event. */
export interface EditorEvents {
  'format-change': { formats: Formats };
  /** After each change of the text or the selection, with the arguments of that event. */
  'editor-change': { eventName: 'selection-change' | 'text-change'; args: unknown[] };
  'dimensions-change': Dimensions;
  'text-change': { delta: Change; oldDelta: Delta; source: Source };
  'html-change': { html: string };
  selectionChange: { range: EditorRange | null; oldRange: EditorRange | null; source: Source };
  focus: undefined;
  blur: undefined;
  /** Undefined if no mention is being typed. `search` includes the key of its type, such as @. */
  'mention-change': { search: string; type: MentionType; value: string } | undefined;
  /** Enter was pressed while typing a mention. The data is the position of the new line. */
  'press-enter': number;

  /** The page accepts commands from now on. */
  ready: undefined;
  /** The whole text, also after each letter of a word that is being composed. */
  'contents-change': { contents: Delta; source: Source };
  'caret-change': Caret | null;
  'suggestion-key': 'ArrowDown' | 'ArrowUp';
}

/** The arguments that an event's listeners get: its data, or the parts of the data. */
export type EventArguments<Event extends keyof EditorEvents> = Event extends keyof Parts
  ? Parts[Event]
  : EditorEvents[Event] extends undefined
    ? []
    : [data: EditorEvents[Event]];

interface Parts {
  'editor-change': [eventName: string, ...args: unknown[]];
  'text-change': [delta: Change, oldDelta: Delta, source: Source];
  selectionChange: [range: EditorRange | null, oldRange: EditorRange | null, source: Source];
}

/** Options that the page starts with. */
export interface PageOptions {
  placeholder?: string;
  /** The user can't change the text until it is enabled. */
  disabled?: boolean;
  initContent?: Delta;
  /** Other formats are removed, also from pasted text. Without a list, all are allowed. */
  formats?: readonly string[];
  /** Shows no suggestions. Mentions and hashtags still follow what is typed. */
  disableMention?: boolean;
}
