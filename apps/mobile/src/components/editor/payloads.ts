import type { Delta, MentionBlot, MentionType, Source } from '@korvane/delta';

/** A place in the text, in characters from its beginning. */
export interface EditorRange {
  index: number;
  length: number;
}

/** What a change keeps, leaves out and puts in, from the beginning of the text on. */
interface Change {
  ops: { retain?: unknown; delete?: number; insert?: unknown; attributes?: Formats }[];
}

/** What holds at a place, by the names of the formats. */
export type Formats = Record<string, unknown>;

interface Dimensions {
  width: number;
  height: number;
}

/** Of a place in the text, measured from the upper left corner of the page. */
interface Bounds extends Dimensions {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** Where the caret stands, from the upper edge of the page. */
export type Caret = Pick<Bounds, 'bottom' | 'top'>;

/** The smallest piece of the text that has one look. */
export interface Leaf {
  /** Where in the piece the place is that was asked for. */
  offset: number;
  text: string;
  length: number;
  index: number;
  /** Those of the element around it. */
  attributes: Record<string, string>;
}

export interface EditorColors {
  background: string;
  color: string;
  placeholder: string;
  link: string;
}

export interface SelectOptions {
  /**
   * After Enter, which has ended the word: how many characters behind it go with it. That is 1 for
   * the new line, or 0 if it was deleted before.
   */
  deleteOffset?: number;
  /** What was typed when the suggestion was chosen. More letters may have come since. */
  keyword?: string;
}

/** What the application asks of the page. The bridge has a method for each. */
export interface EditorCommands {
  focus(): void;
  blur(): void;
  hasFocus(): boolean;
  enable(value: boolean): void;
  /** Nothing happens. */
  update(): void;

  /** The whole text, if no place is named. */
  getContents(index?: number, length?: number): Delta;
  getText(index?: number, length?: number): string;
  getHtml(): string;
  /** In characters, with the line break at the end. */
  getLength(): number;
  getLeaf(index: number): Leaf | null;
  /** Each name once. */
  getHashtags(): string[];
  getDimensions(): Dimensions;
  getBounds(index: number, length?: number): Bounds | null;

  /** Nothing before the text had the focus. */
  getSelection(): EditorRange | null;
  /** A place behind the end of the text means its end. */
  setSelection(index: number, length?: number, source?: Source): void;

  setContents(delta: Delta, source?: Source): void;
  setText(text: string): void;
  updateContents(delta: Change): void;
  deleteText(index: number, length: number, source?: Source): void;
  insertText(index: number, text: string, formats?: Formats, source?: Source): void;
  insertEmbed(index: number, type: string, value: unknown, source?: Source): void;
  /** Puts in what a text can keep of it, as if it had been pasted. */
  dangerouslyPasteHTML(index: number, html: string): void;

  /** Those at the caret, if no place is named. */
  getFormat(index?: EditorRange | number, length?: number): Formats;
  /** Formats what is selected, or what is typed next. */
  format(name: string, value: unknown, source?: Source): void;
  formatText(index: number, length: number, formats: Formats, source?: Source): Change;
  formatLine(index: number, length: number, formats: Formats, source?: Source): Change;
  removeFormat(index: number, length: number, source?: Source): Change;

  /** Begins a mention as its key would: at the caret, if no place is named. */
  startMention(value: { type: MentionType; index?: number }): void;
  /** Puts somebody or something in the place of the mention that is being typed. */
  selectMention(value: string, options?: SelectOptions): void;
  /** Puts in a whole mention, in the place of what was typed to search for it. */
  insertMention(value: MentionBlot & { type: MentionType; index: number }, options?: object): void;

  /** Ends what is being typed, and tells what was written. */
  finish(): Promise<{ contents: Delta; hashtags: string[] }>;
  /** A letter, Enter or Backspace from before the text had the focus; newer ones may be there. */
  pressEarlier(value: string): void;
  /** While they are shown, some keys are for them. */
  showSuggestions(value: boolean): void;
  setColors(value: EditorColors): void;
}

/** What comes with each event. */
export interface EditorEvents {
  'format-change': { formats: Formats };
  /** After every change, of the text or of the selection, and with the arguments of that one. */
  'editor-change': { eventName: 'selection-change' | 'text-change'; args: unknown[] };
  'dimensions-change': Dimensions;
  'text-change': { delta: Change; oldDelta: Delta; source: Source };
  'html-change': { html: string };
  selectionChange: { range: EditorRange | null; oldRange: EditorRange | null; source: Source };
  focus: undefined;
  blur: undefined;
  /** Nothing when none is being typed any more. `search` begins with the key of its kind. */
  'mention-change': { search: string; type: MentionType; value: string } | undefined;
  /** Pressed while a mention is being typed; tells where the new line is, which is there already. */
  'press-enter': number;

  /** The page listens from now on. */
  ready: undefined;
  /** The whole text, also after each letter of a word that a keyboard is still composing. */
  'contents-change': { contents: Delta; source: Source };
  'caret-change': Caret | null;
  'suggestion-key': 'ArrowDown' | 'ArrowUp';
}

/** With what the listeners of an event are called: what comes with it, or the parts of that. */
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

/** What the page begins with. */
export interface PageOptions {
  placeholder?: string;
  /** The text can't be changed by keys until it is enabled. */
  disabled?: boolean;
  initContent?: Delta;
  /** Others are dropped, also from what is pasted; without a list, none is. */
  formats?: readonly string[];
  disableMention?: boolean;
}
