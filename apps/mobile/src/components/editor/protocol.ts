import type { Delta, MentionType, Source, TypedMention } from '@korvane/delta';

/*
 * What the application and the page in which people write say to each other. They share nothing but
 * these messages, each a text in JSON.
 */

/** What holds at the caret, by the names of the formats. */
export type Formats = Record<string, unknown>;

/** Where the caret stands, from the upper edge of the page. */
export interface Caret {
  top: number;
  bottom: number;
}

export interface EditorColors {
  text: string;
  link: string;
  placeholder: string;
}

/** What the application asks of the page. */
export interface EditorCommands {
  /** Ends what is being typed, and tells what was written. */
  finish(): Promise<{ contents: Delta; hashtags: string[] }>;
  focus(): void;
  blur(): void;
  /** Puts the caret behind the last letter. */
  focusEnd(): void;
  /** A letter, Enter or Backspace from before the text had the focus; newer ones may be there. */
  pressEarlier(key: string): void;
  format(name: string, value: unknown): void;
  /** Begins a mention at the caret, as its key would. */
  startMention(type: MentionType): void;
  /** Puts somebody or something in the place of the mention that is being typed, known by its keyword. */
  selectMention(value: string, keyword: string): void;
  /** The same after Enter, which has begun a new line. */
  selectMentionAfterEnter(value: string): void;
  /** While they are shown, some keys are for them. */
  showSuggestions(isShown: boolean): void;
  setContents(contents: Delta): void;
  setColors(colors: EditorColors): void;
}

/** What the page tells. */
export interface EditorEvents {
  /** It listens from now on. */
  ready: undefined;
  'text-change': { contents: Delta; source: Source };
  /** After every change, of the text or of the selection. Without formats, they are as before. */
  'caret-change': { formats?: Formats; caret: Caret | null };
  /** Nothing when none is being typed any more. */
  'mention-change': Pick<TypedMention, 'keyword' | 'type'> | undefined;
  /** Pressed while a mention is being typed; the new line is there already. */
  'press-enter': undefined;
  'suggestion-key': 'ArrowDown' | 'ArrowUp';
  'dimensions-change': { height: number };
  focus: undefined;
  blur: undefined;
}

export type EditorCommand = keyof EditorCommands;
export type EditorEvent = keyof EditorEvents;

export interface Request {
  command: EditorCommand;
  args: unknown[];
  /** Of a question that wants an answer. */
  key?: number;
}

export type Message = { event: EditorEvent; data?: unknown } | { key: number; answer: unknown };

export interface PageOptions {
  placeholder: string;
  contents?: Delta;
  /** Others are dropped, also from what is pasted. */
  formats: readonly string[];
  hasMentions: boolean;
}
